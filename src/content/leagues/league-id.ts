/** The yearly programmes, by age; a class follows one of them. */
export const LEAGUE_IDS = ['league1', 'league2', 'league3', 'league4'] as const;

export type LeagueId = (typeof LEAGUE_IDS)[number];
