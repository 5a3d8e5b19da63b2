import type { InitialState } from '@react-navigation/native';

import { getRouteIdentity, getScreenRoute } from '@/app/screens/routes';
import type { RouteParams } from '@/navigation/routeNames';

type OpenRoute = InitialState['routes'][number];

/**
 * The page of a link for somebody in the middle of a signup. It lies over the questions that they left, or the first one: a
 * visitor's screens would lead back to the login.
 */
export function layOverQuestions(link: InitialState, left: InitialState | undefined): InitialState {
  const page = link.routes.at(-1)!;
  const questions = left?.routes ?? [{ name: 'finish-profile' }];
  const isAnswered = (route: OpenRoute) =>
    page.name === 'profile-verify-ownership-logged-out' && isWaitingForMail(route);
  const end = questions.findIndex((route) => getEntry(route) === getEntry(page) || isAnswered(route));
  return { routes: [...questions.slice(0, end < 0 ? undefined : end), page] };
}

const isWaitingForMail = ({ params }: OpenRoute) =>
  (params as RouteParams | undefined)?.step === 'verifyEmail';

const getEntry = ({ name, params }: OpenRoute) =>
  `${name}/${getRouteIdentity(getScreenRoute(name) ?? {}, params as RouteParams)}`;
