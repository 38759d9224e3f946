/*
 * Draws a square picture over a blurred and dimmed backdrop, inside a layer that also handles
 * going back. It doesn't hide itself: presses, closing and a failed picture are passed to the
 * parent's callbacks, and the parent stops rendering it. The order of the children matters,
 * because the later ones lie on top: blur, dimmed backdrop, then the picture with its close
 * button.
 */
import { BlurView } from 'expo-blur';
import { Animated, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Layer } from '@/components/Layer/Layer';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTiming } from '@/hooks/useTiming';
import { translate } from '@/translations';

interface PopUpProps {
  image: string;
  onPress: () => void;
  onClose: () => void;
  /**
   * Called when the picture fails to load, so that the parent can take the layer away instead of
   * leaving the home dimmed behind an empty square.
   */
  onError: () => void;
}

/** A picture on top of the dimmed home. */
export function PopUp({ image, onPress, onClose, onError }: PopUpProps) {
  // The square's side is the smaller of 90% of the width and 75% of the height, so it fits in both
  // orientations: 400 by 800 gives min(360, 600) = 360, and 800 by 400 gives min(720, 300) = 300.
  const { width, height } = useWindowDimensions();
  const opacity = useTiming(1, { duration: 200 });
  // Names both the layer and the picture's button. The image has an empty alt, because the button
  // around it already carries the label.
  const label = translate('screen.home.pop_up');

  return (
    <Layer label={label} onBack={onClose}>
      <Animated.View style={[styles.overlay, { opacity }]}>
        <BlurView tint="light" intensity={1} style={StyleSheet.absoluteFill} />
        {/* Screen readers and keyboards have the close button, Escape and the hardware back button instead. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          testID="popUpOverlay"
          style={[StyleSheet.absoluteFill, styles.dimmed]}
          onPress={onClose}
        />
        <Container size={Math.min(width * 0.9, height * 0.75)} mt="t4">
          <Touchable testID="popUpImage" accessibilityLabel={label} flex={1} pressedOpacity={0.9} onPress={onPress}>
            <Image source={{ uri: image }} alt="" size="100%" borderRadius={20} priority="high" onError={onError} />
          </Touchable>
          <Touchable
            testID="popUpClose"
            accessibilityLabel={translate('screen.home.close_terms_condiction')}
            position="absolute"
            top={10}
            right={10}
            size={30}
            alignItems="center"
            justifyContent="center"
            // A background of its own, because the picture can have any colour.
            bg="white"
            borderRadius={15}
            hitSlop={8}
            onPress={onClose}
          >
            <AwesomeIcon icon="xmark" size="xl" color="gray.700" />
          </Touchable>
        </Container>
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
