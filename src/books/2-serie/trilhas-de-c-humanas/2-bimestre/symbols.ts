/** They drift over the cover. */
export const symbols = '⚒️ ⚖️ 🕊️ 🌍 📊 ✊ 🏛️ 💼 📜 🤝 ⚡ 🔎 🌱 🏗️ 💜'.split(' ');

/** They drift behind a topic. */
export const sectionSymbols = {
  tema1: '⚒️ 📜 🏛️ 🌍 🪴 ✊ 📚 💜'.split(' '),
  tema2: '📉 🚗 💼 📱 ⚙️ 🔴 💸 🤖'.split(' '),
  tema3: '✊ ⚖️ 📊 🔬 🏛️ 💜 🧬 📜'.split(' '),
  tema4: '⚖️ ♀️ 💜 🔗 📊 🏛️ ✨ ⚡'.split(' '),
  tema5: '🔥 ⚠️ 🏙️ 📊 ✊ 🛡️ 💜 🌆'.split(' '),
  tema6: '🪶 ⚫ 🌍 🌿 🏛️ 🤝 💜 🌱'.split(' '),
  tema7: '🏛️ ⚖️ 🎓 💼 📋 ✊ 📊 🌟'.split(' '),
  tema8: '🤝 ♻️ 🚀 🎨 💡 🌱 💰 🏭'.split(' '),
  tema9: '🎯 🪞 🌸 📋 🤖 💜 🌟 🧭'.split(' '),
  tema10: '🌐 📦 💹 🏭 🌿 📊 ✈️ 🔗'.split(' '),
  tema11: '🕊️ 📜 ⚖️ 🌐 ✊ 💜 🏛️ 🛡️'.split(' '),
  tema12: '⚽ 🎭 🎵 📚 🏊 🎨 📱 🌿'.split(' '),
  tema13: '⚖️ 🎰 📊 🤝 🏛️ 💡 🌍 ✊'.split(' '),
  tema14: '📊 📈 🔍 📋 🌍 💡 🔢 📐'.split(' '),
  tema15: '🏛️ ⚖️ 💰 🔵 🔴 📋 🗳️ 🌍'.split(' '),
  tema16: '🌱 🌍 ⭐ 👶 🤖 💼 🔗 ♻️'.split(' '),
  tema17: '🔁 🗺️ 🧩 🔗 💡 ⭐ 🌍 ✊'.split(' '),
};
