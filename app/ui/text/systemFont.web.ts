import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_600SemiBold } from '@expo-google-fonts/roboto/600SemiBold';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { Asset } from 'expo-asset';
import type { systemFont as phoneFont } from '#/ui/text/systemFont';

const faces = { 400: Roboto_400Regular, 600: Roboto_600SemiBold, 700: Roboto_700Bold };

for (const [weight, file] of Object.entries(faces)) {
  const face = new FontFace('Roboto', `url(${Asset.fromModule(file).uri})`, { weight });
  document.fonts.add(face);
  face.load().catch(() => {}); // The fallback below stays.
}

/** Android's, so that the browser breaks lines where the phone does. */
export const systemFont: typeof phoneFont = { fontFamily: 'Roboto, system-ui, sans-serif' };
