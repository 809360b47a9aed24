/** The bundler gives an image as its asset, which the `source` of an image takes. */
declare module '*.webp' {
  const asset: number;
  // biome-ignore lint/style/noDefaultExport: the bundler's form of an asset
  export default asset;
}
