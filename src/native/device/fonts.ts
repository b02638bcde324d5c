// On phones the plugin "expo-font" in app.json builds the fonts into the app.
export {};
