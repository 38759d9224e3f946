/*
 * Lays an introduction to the favourites over the screen that renders it. Whether it appears is
 * settled once, at mount, from the stored dismissal and the clock; from then on the local
 * `visible` state rules. Each way out runs `close`, but only the last button also records the
 * dismissal, so after the others it can appear again at the next mount.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { favoritesModalDismissReactiveVar } from '@/client/local/persistedVariables';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { Image } from '@/components/Image/Image';
import { Layer } from '@/components/Layer/Layer';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { Images } from '@/resources/images';
import { translate } from '@/translations';

/**
 * The `Z` makes this a single instant worldwide, so the local hour differs: in UTC-3 it falls at
 * 21:00 on the evening before.
 */
const SHOWN_UNTIL = Date.parse('2025-02-10T00:00:00Z');

/** Introduces the favourites until `SHOWN_UNTIL`, with a link for shoppers who were looking for their shopping list. */
export function ModalComp() {
  const { navigate } = useNavigator();
  const { top, bottom } = useSafeAreaInsets();
  // The initialiser runs at mount only. A modal that is open when the time runs out stays open,
  // and setting the reactive variable doesn't hide it, which is why the dismiss button has to
  // close it too.
  const [visible, setVisible] = useState(() => !favoritesModalDismissReactiveVar() && Date.now() < SHOWN_UNTIL);
  if (!visible) return null;

  const close = () => setVisible(false);
  // Returns a press handler. Closing comes first, so that the modal doesn't remain over this
  // screen when the shopper comes back from the shopping lists.
  const closeThen = (action: () => unknown) => () => {
    close();
    action();
  };
  // A press on the backdrop closes the modal. `accessible={false}` stops the `Pressable` from
  // merging the card into one element for screen readers, and `tabIndex={-1}` keeps it out of the
  // keyboard's tab order. The safe-area insets are added to the card's margins of 16.
  return (
    <Layer label={translate('screen.favorites.modal.title')} onBack={close}>
      <ScrollView contentContainerStyle={styles.page}>
        <Pressable accessible={false} tabIndex={-1} style={styles.backdrop} onPress={close}>
          <Container
            width="90%"
            maxWidth={480}
            mt={top + 16}
            mb={bottom + 16}
            bg="white"
            borderRadius={8}
            p="t6"
            pt="t10"
            gap="t3"
          >
            <IconButton
              accessibilityLabel={translate('component.button.close')}
              iconName="xmark"
              iconSize="lg"
              iconColor="gray.500"
              position="absolute"
              top={14}
              right={14}
              onPress={close}
            />
            <Text role="heading" fontSize="lg" fontWeight="600" textAlign="center">
              screen.favorites.modal.title
            </Text>
            <Image source={Images.FavoritesModal} size={200} alignSelf="center" resizeMode="contain" alt="" />
            <Text color="gray.600" textAlign="center">
              screen.favorites.modal.text_one
            </Text>
            <Text color="gray.600" textAlign="center">
              screen.favorites.modal.text_two
            </Text>
            <Button variant="primary" onPress={close}>
              screen.favorites.modal.continue_btn
            </Button>
            <Button variant="cancel" onPress={closeThen(() => navigate('shopping_lists'))}>
              screen.favorites.modal.go_to_list_btn
            </Button>
            <Button
              variant="default"
              textDecoration="underline"
              onPress={closeThen(() => favoritesModalDismissReactiveVar(true))}
            >
              screen.favorites.modal.dissmiss_btn
            </Button>
          </Container>
        </Pressable>
      </ScrollView>
    </Layer>
  );
}

/**
 * `flexGrow` lets the page fill the screen around a short card, yet grow beyond it and scroll with
 * a tall one.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  backdrop: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
