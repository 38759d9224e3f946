/*
 * Lays out a pressable header and the content that it shows or hides. State and animations live in
 * `CollapseProvider`, and `CollapseView` reads them from the context. A press calls
 * `toggleCollapse`, which animates the height and the chevron, while the content reports its size
 * back through `onContentLayout`.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { CollapseProvider, useCollapse, type CollapseProps } from './CollapseProvider';

/** Content with a header that expands and collapses it. */
export const Collapse = ({ children, ...props }: CollapseProps) => (
  <CollapseProvider {...props}>
    <CollapseView>{children}</CollapseView>
  </CollapseProvider>
);

/**
 * A component of its own because `useCollapse` must run below the provider that `Collapse`
 * renders.
 */
function CollapseView({ children }: { children: ReactNode }) {
  const collapse = useCollapse();
  // The outer view is clipped to the animated height. The inner one is measured, so that the
  // height reported is the content's own and not the clipped one.
  const content = (
    <Animated.View style={[styles.frame, { maxHeight: collapse.heightAnimation, display: collapse.displayValue }]}>
      <View onLayout={collapse.onContentLayout}>{children}</View>
    </Animated.View>
  );

  return (
    <>
      {collapse.contentLocation === 'top' && content}
      <Touchable
        accessibilityLabel={collapse.accessibilityLabel}
        aria-expanded={collapse.open}
        testID={collapse.testID}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        minHeight={44}
        onPress={collapse.toggleCollapse}
      >
        <Text fontSize="lg" fontWeight="600">
          {collapse.title}
        </Text>
        {collapse.hasIcon && (
          <Animated.View style={[styles.icon, { transform: [{ rotate: collapse.iconSpinAnimation }] }]}>
            <AwesomeIcon icon="chevron-down" size="lg" />
          </Animated.View>
        )}
      </Touchable>
      {collapse.contentLocation === 'bottom' && content}
    </>
  );
}

/**
 * Without `overflow: 'hidden'` the content would spill out of the frame while its maximum height
 * is animated.
 */
const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, icon: { marginLeft: 8 } });
