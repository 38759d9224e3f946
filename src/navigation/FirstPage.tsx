/*
 * Renders the retailer's logo, the app type and a button for each flag from what the app context
 * and the flags query hold so far. Pressing a button only writes the flag's id to a reactive
 * variable; the page itself reads the result back from the configuration.
 */
import { useEffect } from 'react';
import { Image, ScrollView } from 'react-native';
import { useRetailerFlagsQuery } from '@/api';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useApp } from '@/state/app/AppContext';
import { useConnection } from '@/state/connection/ConnectionContext';

/** Shows that the app knows its retailer, until the navigator takes its place. */
export function FirstPage() {
  const { configuration, appType, hideFakeSplash } = useApp();
  const { isOnline } = useConnection();
  // Flags from an earlier run can show at once while the request brings them up to date.
  const { data } = useRetailerFlagsQuery({ fetchPolicy: 'cache-and-network' });
  const logo = configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar;

  // In an effect, so the splash goes only after this page has rendered with a configuration. It
  // runs again for each new configuration object.
  useEffect(() => {
    if (configuration) hideFakeSplash();
  }, [configuration, hideFakeSplash]);

  // The highlighted button follows the configuration's retailerFlagId, not the variable that a
  // press sets, so it moves once a configuration with that flag arrives.
  return (
    <ScrollView style={{ backgroundColor: 'white' }} contentContainerStyle={{ alignItems: 'center' }}>
      <Container compositeColorScheme="PRIMARY" width="100%" alignItems="center" py="t8">
        {logo && <Image source={{ uri: logo }} resizeMode="contain" style={{ width: 240, height: 60 }} alt="" />}
      </Container>
      <Container p="t6" gap="t4" width="100%" maxWidth={640}>
        <Text fontSize="xl" fontWeight="600">
          {isOnline ? 'screen.select_store_new.flag.title' : 'component.no_connection.title'}
        </Text>
        <Text raw testID="app-type">{appType}</Text>
        {data?.retailerFlags.map(({ id, name }) => (
          <Button
            key={id}
            variant={id === configuration?.retailerFlagId ? 'primary' : 'cancel'}
            accessibilityLabel={name ?? id}
            onPress={() => selectedFlagIdReactiveVar(id)}
          >
            <Text raw>{name}</Text>
          </Button>
        ))}
      </Container>
    </ScrollView>
  );
}
