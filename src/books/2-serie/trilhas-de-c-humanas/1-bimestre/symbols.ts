/**
 * Splitting at single spaces, not by character, keeps multi-code-point emoji such as 🇧🇷 and ⚖️
 * whole; a doubled space would add an empty entry.
 */
export const symbols = '⚡ ✊ 🗳️ 📜 ⚖️ 🌍 🇧🇷 📰 🏛️ ✍️ 🔍 ⭐ 📣 🌱 🔒 🕊️ 📊 🗺️'.split(' ');
