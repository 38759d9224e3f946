/** In browsers, a binary is imported as its URL. */
declare module '*.wasm' {
  const url: string;
  export default url;
}
