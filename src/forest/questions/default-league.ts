import { myClasses } from '../../account/session.ts';
import type { LeagueId } from '../../content/leagues/league-id.ts';

/** The league whose questions the forest asks: that of the child's first class. */
export const defaultLeague = (): LeagueId => myClasses()[0]?.league ?? 'league2';
