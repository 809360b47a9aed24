import type { TextStyle } from 'react-native';

/** The colours that a writer can choose. They are part of the text, and so the same in both schemes. */
const colourClasses: Readonly<Record<string, TextStyle>> = {
  'text-gray-700': { color: '#374151' },
  'text-red-700': { color: '#b91c1c' },
  'text-orange-700': { color: '#c2410c' },
  'text-yellow-700': { color: '#a16207' },
  'text-green-700': { color: '#15803d' },
  'text-blue-700': { color: '#1d4ed8' },
  'text-purple-700': { color: '#7e22ce' },
  'text-pink-700': { color: '#be185d' },
  'bg-gray-100': { backgroundColor: '#f3f4f6' },
  'bg-red-100': { backgroundColor: '#fee2e2' },
  'bg-orange-100': { backgroundColor: '#ffedd5' },
  'bg-yellow-100': { backgroundColor: '#fef9c3' },
  'bg-green-100': { backgroundColor: '#dcfce7' },
  'bg-blue-100': { backgroundColor: '#dbeafe' },
  'bg-purple-100': { backgroundColor: '#f3e8ff' },
  'bg-pink-100': { backgroundColor: '#fce7f3' },
};

/** The styles of those names in a class attribute that have one. */
const stylesOf = (names: unknown): TextStyle[] =>
  typeof names === 'string'
    ? names.split(/\s+/).flatMap((name) => (Object.hasOwn(colourClasses, name) ? colourClasses[name]! : []))
    : [];

export const RichTextColourClasses = { colourClasses, stylesOf };
