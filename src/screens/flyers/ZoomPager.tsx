import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery, type GalleryRefType } from 'react-native-zoom-toolkit';
import { FlyerPage, MAX_ZOOM, type FlyerPageHandle, type ZoomPagerProps } from './FlyerPage';

/** Pages to swipe through, pinch and pan. */
export function ZoomPager({ images, index, onIndexChange }: ZoomPagerProps) {
  const gallery = useRef<GalleryRefType>(null);
  const pages = useRef<(FlyerPageHandle | null)[]>([]);
  const galleryIndex = useRef(index);
  const [initialIndex] = useState(index);
  const [size, setSize] = useState({ width: 0, height: 0 });

  useEffect(() => {
    if (galleryIndex.current !== index) gallery.current?.setIndex(index);
    galleryIndex.current = index;
  }, [index]);

  return (
    <GestureHandlerRootView
      style={{ flex: 1 }}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      <Gallery
        ref={gallery}
        data={images}
        initialIndex={initialIndex}
        maxScale={MAX_ZOOM}
        // Only the neighbours are loaded in advance: a page's picture takes tens of megabytes of memory.
        windowSize={3}
        tapOnEdgeToItem={false}
        keyExtractor={(_, page) => String(page)}
        renderItem={(_, page) => (
          <View style={size}>
            <FlyerPage ref={(handle) => void (pages.current[page] = handle)} images={images} index={page} />
          </View>
        )}
        // The gesture layer covers the pages, and so the retry button of a page that failed to load.
        onTap={(_, page) => pages.current[page]?.onTap()}
        onIndexChange={(page) => {
          galleryIndex.current = page;
          onIndexChange(page);
        }}
      />
    </GestureHandlerRootView>
  );
}
