/** Drift over the cover: about one in three is a comic's noise. */
export const symbols = [
  ...'💬 🎭 ✊ 📢 🌈 🎤 📝 🖊️ 📰 💡 🎨 🤝 🌍 ✍️ 📱 🎬 🎵 💥 ⚡ 🔥'.split(' '),
  ...'POW! BUM! CRASH! ZAP! BOOM! WOW! HEY! SNAP!'.split(' '),
];

/** Drift behind each section. */
export const sectionSymbols = {
  sumario: '💬 📖 🎭 💡 📢 🌈 ✍️ 🎨'.split(' '),
  apresentacao: '📢 🤝 🎨 ✍️ 💬 📱 🎬 🌍'.split(' '),
  t01: '🎤 🗣️ ⚖️ 👂 💬 📣 🤔 🤝'.split(' '),
  t02: '✉️ 📢 📊 💥 📰 ✍️ 📝 💬'.split(' '),
  t03: '📱 ✊ 🌈 🛡️ 💬 🔒 👥 🤝'.split(' '),
  t04: '🤝 👂 💬 🕊️ 🌱 💛 🦒 🌉'.split(' '),
  t05: '🎭 💃 🥁 👣 🎶 🕺 👐 🌟'.split(' '),
  t06: '🌿 🍃 💧 ☁️ 🌅 🌬️ 🌊 🐢'.split(' '),
  t07: '📣 📻 🖍️ 📌 📢 🤝 💡 📰'.split(' '),
  t08: '🌐 🔒 🔍 👣 📱 ⚠️ 📰 🔑'.split(' '),
  t09: '📷 🖼️ ☀️ 🎞️ 👀 🌄 💡 🌳'.split(' '),
  t10: '🎬 ⭐ 📝 🎉 🎤 👥 📢 🎨'.split(' '),
};
