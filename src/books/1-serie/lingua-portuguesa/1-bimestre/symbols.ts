/** Drift over the cover. */
export const symbols = '⚔️ 🏰 📜 🗡️ ⚜ 🔮 📖 🕯️ 🌿 ⭐ 🪶 🛡️ 👑 🗺️ 🌙'.split(' ');

/** Drift behind each section. */
export const sectionSymbols = {
  c01: '📄 💬 📜 ✍️ 🗣️ 📖 ✏️ 🔤'.split(' '),
  c02: '🔗 📚 🔮 🌐 💡 🎭 📌 ⭐'.split(' '),
  c03: '😂 📝 🎨 🧩 🌍 💬 🔊 📌'.split(' '),
  c04: '⚔️ 🏰 🗡️ 📢 🌿 👑 🛡️ 🌙'.split(' '),
  c05: '😏 🎭 🌀 🤔 😂 💬 🔮 🗣️'.split(' '),
  c06: '🎨 ✨ 💡 🔤 📖 🌈 🖊️ 💭'.split(' '),
  c07: '🧩 ⚡ 🎯 🔬 📝 💫 🌟 🔍'.split(' '),
  c08: '📚 🏛️ ⚜ 🎭 🗺️ 📜 🏰 ✨'.split(' '),
  c09: '⛵ 🗺️ 📜 🌊 ⚔️ 🌿 🦜 🌴'.split(' '),
  c10: '🎵 🏰 👑 ⚔️ 🪶 📜 🌊 🌹'.split(' '),
  c11: '🌿 🌳 🌊 🔥 🦋 🌺 🐦 💚'.split(' '),
  c12: '🗣️ ⚖️ 🏛️ 📢 🤝 💬 👥 🎙️'.split(' '),
  c13: '👂 💭 🧘 🎧 📝 ⏱️ 🤔 💡'.split(' '),
  c14: '⚖️ 🔥 💬 🌐 📣 🌍 🤝 💡'.split(' '),
  c15: '📖 🔍 💡 📝 🗒️ 🧐 📚 🔎'.split(' '),
  c16: '🔬 📡 🌐 📰 💻 📊 🧪 🔭'.split(' '),
  c17: '🎭 🌍 🎨 📜 🎬 🎵 🖼️ ✨'.split(' '),
  c18: '✍️ 📝 📖 🖊️ 💡 📄 🌟 💬'.split(' '),
  c19: '🔄 ✅ 📝 ✏️ 💡 🔍 🌟 📚'.split(' '),
};
