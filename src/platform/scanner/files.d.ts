/** In the browser a binary is its address. */
declare module '*.wasm' {
  const address: string;
  export default address;
}
