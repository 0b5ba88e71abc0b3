/**
 * Gives the emojis of the cover and of each topic, cut from one string at every single space. Two
 * spaces in a row, or one at either end, would add an empty symbol.
 */
const list = (symbols: string) => symbols.split(' ');

/** What drifts over the cover. */
export const symbols = list('🌿 🛶 🐟 🦜 🌧️ 📓 🧭 🗺️ 🌳 🐢 🥁 🏹 🦋 📻 🌊 🐆 🌰 🚤');

/** And behind each topic. */
export const sectionSymbols = {
  c01: list('🗺️ ✂️ 📍 🧭 📐 🖍️ 🏹 🖼️ 🚤 📓'),
  c02: list('🏙️ 📦 🌳 🚌 🛶 🗺️ 🌉 📮 🏘️ 🌧️'),
  c03: list('🎙️ 👵🏾 🔔 📼 👂🏾 ☕ 🪑 🤫 📝 🕰️'),
  c04: list('🌙 🐍 🐬 👣 🎩 🦉 🔥 📖 🌊 ✨'),
  c05: list('📶 📱 🛰️ 📻 🔋 🎥 💬 🔌 🎧 🌐'),
  c06: list('🌱 🧪 🍃 📜 🐸 🔬 🧳 💊 🌺 ⚖️'),
  c07: list('🐟 🌰 ⚖️ 🧺 🤝 🛶 🧮 🍫 🌴 📈'),
  c08: list('🛰️ 🌳 🪵 🚧 🐾 🗺️ 🔥 🌱 🛑 🦅'),
  c09: list('📣 🔍 ❓ 📱 🕵🏾 🗞️ 🔗 👀 ⏰ 🧩 📷 🗣️ 🛑 ✅ 📎'),
  c10: list('📓 ⚓ 🌿 🧭 🗺️ 🎙️ 📶 🐟 🛰️ 🔍 🌙 🌰 ✏️ 🚤 🌅'),
};
