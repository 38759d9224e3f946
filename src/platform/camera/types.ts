/** Asks where an answer is still open, and tells whether the camera may be used. */
export type AskCameraPermission = () => Promise<boolean>;
