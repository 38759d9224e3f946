/*
 * Stacks a scrolling column and a fixed row of controls inside ModalScreen, and shrinks both when
 * the keyboard opens. The fade lies over the lower edge of the scrolling part, so it covers
 * content but not the controls.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Gradient } from '@/components/Gradient/Gradient';
import { useHeaderHeight } from '@/components/Stack/Header';
import { keyboard, KeyboardAvoidingView } from '@/platform/keyboard';
import { ModalScreen } from './ModalScreen';

interface ModalPageProps {
  /** Fixed at the bottom, above the keyboard. */
  controls?: ReactNode;
  children?: ReactNode;
}

/**
 * Shared by the content and the controls, so that their edges line up. In a space 1000 wide, the
 * column takes 560 and leaves 220 on each side.
 */
const column = { width: '100%', maxWidth: 560, alignSelf: 'center' } as const;

/** A modal with scrolling content, which fades out above the controls. */
export function ModalPage({ controls, children }: ModalPageProps) {
  // The frame starts below the header, so the header's height is the offset. Without it, the
  // padding would fall short by that much.
  return (
    <KeyboardAvoidingView style={styles.frame} behavior="padding" keyboardVerticalOffset={useHeaderHeight()}>
      <ModalScreen>
        <Container flex={1}>
          <ScrollView tabIndex={0} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <Container {...column} flexGrow={1} pt="t6" pb="t10" gap="t5">
              {children}
            </Container>
          </ScrollView>
          <Gradient colors={['#ffffff00', '#ffffff']} style={styles.fade} />
        </Container>
        <Container {...column} {...keyboard.keepsFocus} gap="t3" py="t2">
          {controls}
        </Container>
      </ModalScreen>
    </KeyboardAvoidingView>
  );
}

/**
 * `content` lets a short page fill the scroll view. `fade` ends in white, so it blends in only on
 * a white background, and it lets touches through to the content under it.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: 'white' },
  content: { flexGrow: 1 },
  fade: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 40, pointerEvents: 'none' },
});
