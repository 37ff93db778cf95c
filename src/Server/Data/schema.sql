-- Everything that the server keeps. "player" is the game's own id of a save.
-- Times are Unix milliseconds. Only "titan_fights" and the last rewards of "players" have the seconds that games report.
-- Secrets stand here only as hashes, but each save holds the key to its player's clan.

CREATE TABLE IF NOT EXISTS accounts (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    username TEXT NOT NULL COLLATE NOCASE UNIQUE,
    email TEXT NOT NULL COLLATE NOCASE UNIQUE,
    name TEXT,
    password TEXT NOT NULL,
    email_verified_at INTEGER,
    created_at INTEGER NOT NULL,
    updated_at INTEGER NOT NULL
);
CREATE TABLE IF NOT EXISTS tokens (
    hash TEXT PRIMARY KEY,
    account_id INTEGER NOT NULL REFERENCES accounts (id) ON DELETE CASCADE,
    device TEXT NOT NULL,
    created_at INTEGER NOT NULL
);
CREATE TABLE IF NOT EXISTS mail_links (
    hash TEXT PRIMARY KEY,
    account_id INTEGER NOT NULL REFERENCES accounts (id) ON DELETE CASCADE,
    purpose TEXT NOT NULL,
    expires_at INTEGER NOT NULL
);

CREATE TABLE IF NOT EXISTS cloud_saves (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    account_id INTEGER NOT NULL REFERENCES accounts (id) ON DELETE CASCADE,
    filename TEXT NOT NULL,
    platform TEXT NOT NULL,
    game_version TEXT NOT NULL,
    play_time INTEGER NOT NULL,
    started_playing_at INTEGER,
    metadata TEXT NOT NULL,
    created_at INTEGER NOT NULL,
    updated_at INTEGER NOT NULL
);
CREATE INDEX IF NOT EXISTS cloud_saves_of_account ON cloud_saves (account_id);
-- Apart from them, so that a list of saves is read without the saves.
CREATE TABLE IF NOT EXISTS cloud_save_files (
    id INTEGER PRIMARY KEY REFERENCES cloud_saves (id) ON DELETE CASCADE,
    file BLOB NOT NULL
);
CREATE TABLE IF NOT EXISTS phone_saves (
    id TEXT PRIMARY KEY,
    save TEXT NOT NULL,
    activity_count REAL NOT NULL,
    saved_at INTEGER NOT NULL
);
-- Who brought them. They belong to no account, so each sender has room for some.
CREATE TABLE IF NOT EXISTS phone_save_senders (
    id TEXT PRIMARY KEY,
    sender TEXT NOT NULL
);
CREATE INDEX IF NOT EXISTS phone_saves_of_sender ON phone_save_senders (sender);

CREATE TABLE IF NOT EXISTS coupons (
    code TEXT PRIMARY KEY COLLATE NOCASE,
    reward TEXT NOT NULL,
    message TEXT NOT NULL,
    uses_left INTEGER,
    expires_at INTEGER
);
CREATE TABLE IF NOT EXISTS redemptions (
    code TEXT NOT NULL COLLATE NOCASE REFERENCES coupons (code) ON DELETE CASCADE,
    player TEXT NOT NULL,
    redeemed_at INTEGER NOT NULL,
    PRIMARY KEY (code, player)
);
CREATE TABLE IF NOT EXISTS pending_rewards (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    account_id INTEGER NOT NULL REFERENCES accounts (id) ON DELETE CASCADE,
    rewards TEXT NOT NULL,
    message TEXT NOT NULL,
    created_at INTEGER NOT NULL,
    claimed_at INTEGER,
    claimed_by TEXT
);

CREATE TABLE IF NOT EXISTS localized_prices (
    id TEXT PRIMARY KEY,
    usd TEXT NOT NULL,
    created_at INTEGER NOT NULL
);
CREATE TABLE IF NOT EXISTS purchases (
    id TEXT PRIMARY KEY,
    player TEXT NOT NULL,
    sku TEXT NOT NULL,
    amount TEXT NOT NULL,
    currency TEXT NOT NULL,
    amount_usd TEXT NOT NULL,
    transaction_id TEXT NOT NULL,
    payment_gateway TEXT NOT NULL,
    product_type TEXT NOT NULL,
    platform TEXT,
    storefront TEXT,
    created_at INTEGER NOT NULL,
    UNIQUE (payment_gateway, transaction_id)
);
CREATE TABLE IF NOT EXISTS offers (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    sku TEXT NOT NULL,
    name TEXT NOT NULL,
    description TEXT NOT NULL,
    image TEXT NOT NULL,
    price INTEGER NOT NULL,
    seconds INTEGER NOT NULL,
    rewards TEXT NOT NULL
);
-- Older data files remember who had which offer.
DROP TABLE IF EXISTS offers_made;

CREATE TABLE IF NOT EXISTS announcements (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    title TEXT NOT NULL,
    body TEXT NOT NULL,
    button TEXT,
    link TEXT,
    image TEXT,
    created_at INTEGER NOT NULL
);
CREATE TABLE IF NOT EXISTS announcement_readings (
    announcement_id INTEGER NOT NULL REFERENCES announcements (id) ON DELETE CASCADE,
    player TEXT NOT NULL,
    read_time INTEGER NOT NULL,
    clicked INTEGER NOT NULL,
    locale TEXT NOT NULL,
    received_at INTEGER NOT NULL
);
CREATE INDEX IF NOT EXISTS announcement_readings_of_player ON announcement_readings (player, announcement_id);
CREATE TABLE IF NOT EXISTS subscribers (
    email TEXT PRIMARY KEY COLLATE NOCASE,
    subscribed_at INTEGER NOT NULL
);

CREATE TABLE IF NOT EXISTS event_sessions (
    id TEXT PRIMARY KEY,
    player TEXT NOT NULL,
    description TEXT NOT NULL,
    last_heard_at INTEGER NOT NULL
);
CREATE TABLE IF NOT EXISTS events (
    number INTEGER PRIMARY KEY AUTOINCREMENT,
    id TEXT NOT NULL UNIQUE,
    session_id TEXT NOT NULL REFERENCES event_sessions (id) ON DELETE CASCADE,
    name TEXT NOT NULL,
    happened_at TEXT NOT NULL,
    properties TEXT NOT NULL
);

CREATE TABLE IF NOT EXISTS players (
    uid TEXT PRIMARY KEY,
    credential TEXT NOT NULL,
    nickname TEXT NOT NULL DEFAULT '',
    highest_zone INTEGER NOT NULL DEFAULT 0,
    raid_class INTEGER NOT NULL DEFAULT 0,
    class_level INTEGER NOT NULL DEFAULT 1,
    last_reward REAL NOT NULL DEFAULT 0,
    last_bonus_reward REAL NOT NULL DEFAULT 0
);
CREATE TABLE IF NOT EXISTS clans (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    name TEXT NOT NULL COLLATE NOCASE UNIQUE,
    master TEXT NOT NULL REFERENCES players (uid),
    auto_join INTEGER NOT NULL DEFAULT 0,
    raid_locked INTEGER NOT NULL DEFAULT 0,
    average_zone INTEGER NOT NULL DEFAULT 0,
    is_hidden INTEGER NOT NULL DEFAULT 0
);
CREATE INDEX IF NOT EXISTS clans_by_zone ON clans (average_zone);
-- Members, and those who ask to become one. Nobody is in two clans.
CREATE TABLE IF NOT EXISTS clan_members (
    uid TEXT PRIMARY KEY REFERENCES players (uid),
    clan_id INTEGER NOT NULL REFERENCES clans (id) ON DELETE CASCADE,
    is_request INTEGER NOT NULL,
    since INTEGER NOT NULL
);
CREATE INDEX IF NOT EXISTS members_of_clan ON clan_members (clan_id);
CREATE TABLE IF NOT EXISTS clan_messages (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    clan_id INTEGER NOT NULL REFERENCES clans (id) ON DELETE CASCADE,
    uid TEXT NOT NULL,
    message TEXT NOT NULL,
    sent_at INTEGER NOT NULL
);
CREATE INDEX IF NOT EXISTS messages_of_clan ON clan_messages (clan_id, id);

-- What a clan fights on a day, counted from 1970: a "titan", an "immortal", and the "bonus" after it.
CREATE TABLE IF NOT EXISTS raids (
    clan_id INTEGER NOT NULL REFERENCES clans (id) ON DELETE CASCADE,
    kind TEXT NOT NULL,
    day INTEGER NOT NULL,
    level INTEGER NOT NULL,
    weakness INTEGER NOT NULL DEFAULT 0,
    highest_level_reached INTEGER NOT NULL DEFAULT 0,
    beaten_at INTEGER,
    PRIMARY KEY (clan_id, kind, day)
);
CREATE TABLE IF NOT EXISTS raid_damage (
    clan_id INTEGER NOT NULL,
    kind TEXT NOT NULL,
    day INTEGER NOT NULL,
    uid TEXT NOT NULL,
    damage TEXT NOT NULL,
    PRIMARY KEY (clan_id, kind, day, uid),
    FOREIGN KEY (clan_id, kind, day) REFERENCES raids ON DELETE CASCADE
);
-- The fights on titans that were counted, by the time at which the game first reported them.
CREATE TABLE IF NOT EXISTS titan_fights (
    uid TEXT NOT NULL,
    reported_at INTEGER NOT NULL,
    PRIMARY KEY (uid, reported_at)
);
CREATE INDEX IF NOT EXISTS titan_fights_by_time ON titan_fights (reported_at);
