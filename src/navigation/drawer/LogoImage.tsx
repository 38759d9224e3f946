import { useEffect, useState } from 'react';
import { Image as PlatformImage } from 'react-native';
import { Image } from '@/components/Image/Image';
import { iconPictures } from '@/resources/images/iconPictures';
import { useApp } from '@/state/app/AppContext';

/** The retailer's logo, as wide as the drawer. */
export function LogoImage() {
  const uri = useApp().configuration?.consumerApp?.assets?.app?.images?.iconNavbar;
  // The usual aspect ratio of a header logo, until this one has been measured.
  const [aspectRatio, setAspectRatio] = useState(4);

  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    const onSize = (width: number, height: number) => isCurrent && height > 0 && setAspectRatio(width / height);
    PlatformImage.getSize(uri, onSize, () => {});
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  const source = uri ? { uri } : iconPictures.navbar;
  return <Image alt="" source={source} resizeMode="contain" width="100%" style={{ aspectRatio, maxHeight: 120 }} />;
}
