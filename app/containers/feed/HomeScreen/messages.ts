import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.MainScreen', {
  routineCardTitle: 'Routines',
  routineCardMessage: 'Ready, set, go! Time to start a new routine to find opportunities.',
  routineCardAction: 'Go to Routines',
  improvementIdea: 'Improvement Idea',
  quickAction: 'Quick Action',
  challenge: 'Challenge',
  quickActionEmptyState:
    "Observe around you, do you see things out of place? A safety risk to be addressed? Let's fix it!",
  improvementIdeaEmptyState:
    'Do you have a solution to simplify your work or make it better? 1% improvement starts here!',
  challengeEmptyState:
    'Tired of seeing the same problem over and over again? Invite your team to collaborate in a solution!',
  validateIdeas: 'Validate Ideas',
  validateIdeasDescription: 'Hey! Check if you have ideas pending to validate.',
  goToValidations: 'Go to validations',
  create: 'Create',
  activeChallenges: 'Active Challenges',
  ideasInProgress: 'Tesks In Progress',
  myTeamsInProgressTesks: "My Teams' In Progress Tesks",
  offlineTesks: 'Offline Tesks',
  findingsToAddress: 'Findings to address',
  seeAll: 'See all',
  ends: 'ends',
  hello: 'Hello, {name}!',
  welcomeBack: 'Welcome back!',
  headerSubtitle: 'Your actions build a culture, what are you doing today?',
  goToProfile: 'Go to profile',
  addPicture: "Let's add your picture",
  lastUpdate: 'Last update',
  offlineAlert: 'Uh-oh, your connection is lost. Some functionality may be unavailable offline.',
  offlineLearnMore: 'Learn more',
});
