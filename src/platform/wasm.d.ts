/** The address at which the app itself serves a WebAssembly file of a library. For `.web` files only. */
declare module '*.wasm' {
  const address: string;
  export default address;
}
