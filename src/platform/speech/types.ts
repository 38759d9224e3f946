export interface Listening {
  language: string;
  /** So many milliseconds without a new word end the input. */
  silence: number;
  onStart: () => void;
  /** What was understood so far. */
  onPartial: (text: string) => void;
  onFinal: (text: string) => void;
  onError: () => void;
}

export interface Speech {
  /** Asks for microphone and recognition where an answer is still open, and tells whether both may be used. */
  askPermission: () => Promise<boolean>;
  /** Throws when it can't start. Gives the function that releases the recogniser. */
  listen: (listening: Listening) => () => void;
}
