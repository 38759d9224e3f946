import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Page } from './Page';

/** With React Navigation's own stack for browsers, the first screen would load a tenth more code. */
function StackView(props: any) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    state.routes.map(({ key }, index) => (
      <Page key={key} descriptor={descriptors[key] as any} isCovered={index !== state.index} />
    )),
  );
}

export const createStack = createNavigatorFactory(StackView) as unknown as typeof createNativeStackNavigator;
