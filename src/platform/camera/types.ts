/** Requests the permission if necessary, and resolves with whether the camera may be used. */
export type RequestCameraPermission = () => Promise<boolean>;
