declare module 'jsbarcode/bin/barcodes/CODE128/CODE128_AUTO' {
  export default class Code128 {
    constructor(text: string, options: object);
    valid(): boolean;
    /** `data` has a "1" for each black module and a "0" for each white one. */
    encode(): { data: string };
  }
}
