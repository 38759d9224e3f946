import type { RequestCameraPermission } from './types';

/** Resolves with false only if the shopper refuses: without any camera, a code can still be typed. */
export const requestCameraPermission: RequestCameraPermission = async () => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    stream.getTracks().forEach((track) => track.stop());
    return true;
  } catch (error) {
    return (error as Error).name !== 'NotAllowedError';
  }
};
