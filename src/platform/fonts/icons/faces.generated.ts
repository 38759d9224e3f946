// Written by scripts/iconFonts.ts.
export const iconFaces: [family: string, file: string, range: string][] = [
  ['FontAwesome6Free-Solid', require('./solid-21.woff2'), 'U+21-e4d5'],
  ['FontAwesome6Free-Solid', require('./solid-e4d6.woff2'), 'U+e4d6-f007'],
  ['FontAwesome6Free-Solid', require('./solid-f008.woff2'), 'U+f008-f118'],
  ['FontAwesome6Free-Solid', require('./solid-f119.woff2'), 'U+f119-f29a'],
  ['FontAwesome6Free-Solid', require('./solid-f29d.woff2'), 'U+f29d-f526'],
  ['FontAwesome6Free-Solid', require('./solid-f527.woff2'), 'U+f527-f665'],
  ['FontAwesome6Free-Solid', require('./solid-f666.woff2'), 'U+f666-f8ff'],
  ['FontAwesome6Free-Solid', require('./solid-own.woff2'), 'U+20,U+21,U+25,U+2b,U+3f,U+e06e,U+e09a,U+e0b7,U+e139,U+e163,U+e4cf,U+e4e1,U+e516,U+f002,U+f004,U+f005,U+f007,U+f009,U+f00c,U+f00d,U+f011,U+f013,U+f015,U+f017,U+f021,U+f023,U+f02a,U+f02b,U+f030,U+f033,U+f03a,U+f03d,U+f03e,U+f044,U+f053,U+f054,U+f058,U+f059,U+f05a,U+f05e,U+f060,U+f061,U+f063,U+f065,U+f068,U+f06a,U+f06b,U+f06c,U+f06d,U+f06e,U+f070,U+f071,U+f077,U+f078,U+f07a,U+f091,U+f095,U+f09d,U+f0a3,U+f0ae,U+f0b0,U+f0b1,U+f0c1,U+f0c4,U+f0c5,U+f0c7,U+f0c9,U+f0cd,U+f0d7,U+f0da,U+f0e0,U+f0e3,U+f0f3,U+f0f4,U+f102,U+f103,U+f109,U+f111,U+f118,U+f121,U+f129,U+f130,U+f132,U+f141,U+f142,U+f145,U+f15b,U+f183,U+f185,U+f192,U+f1b9,U+f1c1,U+f1da,U+f1dc,U+f1de,U+f1e0,U+f1ea,U+f1eb,U+f1f8,U+f1fd,U+f206,U+f21c,U+f27a,U+f290,U+f291,U+f2c2,U+f2dc,U+f2ed,U+f2f5,U+f2f6,U+f2f9,U+f302,U+f303,U+f304,U+f328,U+f3c5,U+f3ce,U+f3cf,U+f3ff,U+f406,U+f46d,U+f48b,U+f49e,U+f4c0,U+f4d3,U+f4d7,U+f4d8,U+f4e3,U+f518,U+f51a,U+f51e,U+f522,U+f53a,U+f543,U+f544,U+f54e,U+f555,U+f563,U+f577,U+f590,U+f5b4,U+f601,U+f64f,U+f70e,U+f787,U+f788,U+f7a6,U+f7cd,U+f81d,U+f8d7'],
  ['FontAwesome6Free-Regular', require('./regular-e185.woff2'), 'U+e185-f5c8'],
  ['FontAwesome6Free-Regular', require('./regular-own.woff2'), 'U+20,U+f004,U+f005,U+f007,U+f017,U+f03e,U+f044,U+f058,U+f059,U+f06e,U+f070,U+f09d,U+f0c5,U+f0c7,U+f0e0,U+f0f3,U+f111,U+f118,U+f15b,U+f185,U+f192,U+f1c1,U+f1ea,U+f27a,U+f2c2,U+f2dc,U+f2ed,U+f302,U+f328,U+f5b4'],
  ['FontAwesome6Brands-Regular', require('./brands-e007.woff2'), 'U+e007-f284'],
  ['FontAwesome6Brands-Regular', require('./brands-f285.woff2'), 'U+f285-f4ec'],
  ['FontAwesome6Brands-Regular', require('./brands-f4ed.woff2'), 'U+f4ed-f8e8'],
  ['FontAwesome6Brands-Regular', require('./brands-own.woff2'), 'U+20,U+e07b,U+e07d,U+e43a,U+e49b,U+f09a,U+f167,U+f16d,U+f179,U+f17b,U+f1a0,U+f232,U+f23a,U+f370,U+f3ab,U+f419,U+f41b,U+f83f'],
];
