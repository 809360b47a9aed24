import { setTimeout as realTimeout } from 'node:timers/promises';
import { ApolloProvider } from '@apollo/client/react';
import { type NavigationAction, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { FlashMessageHosts } from '#/core/FlashMessageHosts';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { Nork__Apollo_Queue } from '#/graphql/offline/Nork__Apollo_Queue';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { WireParams } from '#/navigation/api/WireParams';
import { allRoutes } from '#/navigation/stacks/allRoutes';
import { answerInProcess } from '#/testing/answerInProcess';
import { KitProviders } from '#/testing/KitProviders';
import { readableTree } from '#/testing/readableTree';
import { signIn } from '#/testing/signIn';
import { NorkFlashMessage } from '#/ui/status/NorkFlashMessage';
import type { Company } from '#server/core/company';
import { type PersonName, person } from '#server/sample/people';
import { sampleWorkspace, type WorkspaceName } from '#server/sample/workspaces';
import { createServer } from '#server/start';

const Stack = createStackNavigator();

type MountOptions = {
  /** Somebody of the sample company; nobody is signed in without a name. */
  as?: PersonName;
  in?: WorkspaceName;
  /** A server with the sample company of your own making. */
  company?: Company;
  /** The screen's route name, and its parameters as `navigate` takes them. */
  name?: string;
  params?: object;
  /** The element is a navigator itself. */
  isNavigator?: boolean;
  /** The element is the root navigator, which brings its own container. */
  isRoot?: boolean;
  /** What had happened on this phone before. */
  before?: readonly AppAction[];
};

/** The screen can close, though it is the only one and stays. Everything else has to lead somewhere. */
function expectClosing({ type }: NavigationAction) {
  if (type !== 'GO_BACK') throw new Error(`No navigator has handled ${type}.`);
}

/** Wherever a screen leads there is an empty page. */
function ScreenWithOthers({
  element,
  name,
  params,
}: {
  element: ReactElement;
  name: string;
  params?: object;
}) {
  const others = [...new Set([...Object.values(Routes), ...Object.keys(allRoutes)])].filter(
    (other) => other !== name,
  );
  return (
    <Stack.Navigator>
      <Stack.Screen name={name} initialParams={WireParams.write(params)}>
        {() => element}
      </Stack.Screen>
      {others.map((other) => (
        <Stack.Screen key={other} name={other}>
          {() => null}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

/**
 * Shows a screen with the application's own providers, signed in, over the server in this process.
 *
 *     const { company } = await mount(<Nork__UsersScreen />, { as: 'manager' });
 *     fireEvent.press(await screen.findByText('Helen Marsh'));
 *     expect(navigate.ref.getCurrentRoute()).toMatchObject({ name: 'EMPLOYEE_SCREEN', params: { … } });
 */
export async function mount(element: ReactElement, options: MountOptions = {}) {
  const {
    as,
    company = createServer(),
    name = 'TEST_SCREEN',
    params,
    isNavigator,
    isRoot,
    before = [],
  } = options;
  const { client } = GraphqlClientSetup;
  answerInProcess(company);
  // Takes the banner that the test before left, which would go on in this one.
  FlashMessageHosts.add(() => {})();
  AppStoreSetup.store.dispatch(AppAction.Rehydrate(AppStoreSetup.defaultState));
  // For a moment after a test its forms still hold the records that they had, and the sample company's ids are the same.
  await realTimeout(0);
  await client.clearStore();
  if (as) {
    const workspace = options.in && sampleWorkspace(company.db, options.in).id;
    await signIn(company, person(company.db, as).id, workspace);
  }
  for (const action of before) AppStoreSetup.store.dispatch(action);

  const view = render(
    <KitProviders>
      <ApolloProvider client={client}>
        <Nork__Apollo_Queue />
        {isRoot ? (
          element
        ) : (
          <NavigationContainer ref={navigate.ref} onUnhandledAction={expectClosing}>
            {isNavigator ? element : <ScreenWithOthers element={element} name={name} params={params} />}
          </NavigationContainer>
        )}
        <NorkFlashMessage />
      </ApolloProvider>
    </KitProviders>,
  );
  const { toJSON } = view;
  view.toJSON = () => readableTree(toJSON());
  return { ...view, company };
}
