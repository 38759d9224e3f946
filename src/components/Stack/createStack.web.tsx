import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Page } from './Page';

/** A minimal stack: React Navigation's own one for browsers would add a tenth to the code of the first screen. */
function StackView(props: any) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    state.routes.map(({ key }, index) => (
      <Page key={key} descriptor={descriptors[key] as any} isCovered={index !== state.index} />
    )),
  );
}

export const createStack = createNavigatorFactory(StackView) as unknown as typeof createNativeStackNavigator;
