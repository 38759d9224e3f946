export interface ListenOptions {
  language: string;
  /** Ends the input after this many ms without a new word. */
  silence: number;
  onStart: () => void;
  /** Gets what has been recognised so far. */
  onPartial: (text: string) => void;
  onFinal: (text: string) => void;
  onError: () => void;
}

export interface Speech {
  /** Requests microphone and speech recognition if necessary, and resolves with whether both may be used. */
  requestPermission: () => Promise<boolean>;
  /** Throws if it can't start. Returns a function that releases the recogniser. */
  listen: (options: ListenOptions) => () => void;
}
