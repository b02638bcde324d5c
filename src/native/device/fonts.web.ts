const files: Record<string, string> = {
  'LibreBaskerville-Bold': require('@expo-google-fonts/libre-baskerville/700Bold/LibreBaskerville_700Bold.ttf'),
  'Sarabun-Regular': require('@expo-google-fonts/sarabun/400Regular/Sarabun_400Regular.ttf'),
  'Sarabun-Medium': require('@expo-google-fonts/sarabun/500Medium/Sarabun_500Medium.ttf'),
  'Sarabun-Bold': require('@expo-google-fonts/sarabun/700Bold/Sarabun_700Bold.ttf'),
  'Sarabun-Italic': require('@expo-google-fonts/sarabun/400Regular_Italic/Sarabun_400Regular_Italic.ttf'),
};

// Each font is fetched when a text first needs it. Until then the text uses the device's own font.
for (const [name, file] of Object.entries(files))
  document.fonts.add(new FontFace(name, `url(${file})`, { display: 'swap' }));
