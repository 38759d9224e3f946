/** In browsers, a font file is imported as its URL. */
declare module '*.woff2' {
  const url: string;
  export default url;
}
