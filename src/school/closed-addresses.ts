// Which outside addresses stay closed inside the books. A domain stands for all its subdomains.

export const openVideo = ['youtube.com', 'youtu.be', 'youtube-nocookie.com'];

export const closedSocial = [
  'instagram.com',
  'facebook.com',
  'fb.com',
  'messenger.com',
  'threads.net',
  'tiktok.com',
  'musical.ly',
  'twitter.com',
  'x.com',
  'snapchat.com',
  'reddit.com',
  'discord.com',
  'discord.gg',
  'pinterest.com',
  'tumblr.com',
  'twitch.tv',
  'kwai.com',
];

export const closedVideo = ['vimeo.com', 'dailymotion.com', 'rumble.com'];

export const closedAdult = [
  'pornhub.com',
  'xvideos.com',
  'xnxx.com',
  'xhamster.com',
  'redtube.com',
  'youporn.com',
  'onlyfans.com',
  'privacy.com.br',
  'chaturbate.com',
];

/** Found anywhere in an address, also inside a longer word; a "sexta-feira" and a "sexto ano" are none. */
export const closedWords = /porn|sex(?!t[ao]s?(?![a-z]))|xxx|nsfw|adult|camgirl|onlyfans/;
