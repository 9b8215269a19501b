/*
 * Runs the seeders in one fixed sequence on a single database, which they fill in place; the
 * password hash goes to the people seeder alone.
 */
import type { Database } from '../database';
import { seedChallenges, seedComments } from './challenges';
import { seedIdeas } from './ideas';
import { seedMedia } from './media';
import { seedNotifications } from './notifications';
import { seedPeople } from './people';
import { seedPlaces } from './places';
import { seedQuickActions } from './quickActions';
import { seedRoutines } from './routines';
import { seedGroups, seedTeams } from './teams';

/** Empties the database and fills it with the sample organisations; all people share a password. */
export function seed(db: Database, passwordHash: string): void {
  // The seeders add records under fixed ids, so leftovers of an earlier run have to go first.
  db.clear();
  seedMedia(db);
  seedPlaces(db);
  seedPeople(db, passwordHash);
  seedTeams(db);
  seedGroups(db);
  seedIdeas(db);
  seedQuickActions(db);
  seedChallenges(db);
  seedComments(db);
  seedRoutines(db);
  seedNotifications(db);
}
