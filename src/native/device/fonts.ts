// Phones carry the fonts from the start: the plugin "expo-font" in app.json puts them there.
export {};
