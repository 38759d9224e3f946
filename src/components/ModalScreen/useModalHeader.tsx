import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { headerEdge } from '@/components/BackButton/headerEdge';
import { IconButton } from '@/components/IconButton/IconButton';
import { useOnFocus } from '@/hooks/useOnFocus';
import { translate } from '@/translations';

/** A modal closes the way it came: by a chevron that points down, or by a swipe while nothing covers it. */
export function useModalHeader() {
  const navigation = useNavigation();

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <View style={headerEdge}>
          <IconButton
            testID="backButton"
            accessibilityLabel={translate('component.button.close')}
            iconName="chevron-down"
            iconSize="2xl"
            iconColor="gray.800"
            onPress={() => navigation.goBack()}
          />
        </View>
      ),
    });
  }, [navigation]);

  useOnFocus(() => {
    navigation.setOptions({ gestureEnabled: true });
    return () => navigation.setOptions({ gestureEnabled: false });
  });
}
