import { messageCatalog } from 'app/utils/messages';

// A no-break space stands before ? ! : ; and %.
export default messageCatalog({
  'tovima.components.Chip.remove': 'Supprimer : {value}',

  'tovima.components.CommentCoposer.invalidCharacterError':
    "Supprimez le caractère '{invalidCharacter}' pour continuer",
  'tovima.components.CommentCoposer.addCommentTextInputPlaceholder':
    'Ajoutez un commentaire. Tapez "@" et choisissez un nom pour mentionner un collègue.',
  'tovima.components.CommentCoposer.missingAccountOption': 'Personne introuvable ? En savoir plus',
  'tovima.containers.ChallengeCommentsList.notAvailableOffline':
    'Vous ne pouvez pas commenter hors connexion.',

  'tovima.components.ComposerBar.send': 'Envoyer',

  'tovima.components.DatePicker.doneLabel': 'Ok',

  'tovima.components.DueDatePicker.clear': "Effacer l'échéance",
  'tovima.components.DueDatePicker.dueDate': 'Échéance',
  'tovima.components.DueDatePicker.expirationTime': 'Heure limite',

  'tovima.components.EditTeskStepProperty.invalidCharacterError':
    "Supprimez le caractère '{invalidCharacter}' pour continuer",
  'tovima.components.EditTeskStepProperty.matMatches': '+9',
  'tovima.components.EditTeskStepProperty.addImage': 'Ajouter une photo',
  'tovima.components.EditTeskStepProperty.similarItems':
    "{totalMatches, plural, one {# idée d'amélioration similaire} other {# idées d'amélioration similaires}}",

  'tovima.components.FindingAddressAlert.quickActionMessage':
    "Pour conserver ce que vous venez d'apprendre, une action rapide sera créée quand vous marquerez cette constatation comme résolue.",
  'tovima.components.FindingAddressAlert.improvementIdeaMessage':
    "Pour traiter cette constatation, nous allons créer une idée d'amélioration et vous guider étape par étape.",

  'tovima.components.FindingItem.noDueDate': 'Sans échéance',
  'tovima.components.FindingItem.findingDueDate': 'Échéance : {formattedDate}',
  'tovima.components.FindingItem.notAssigned': 'Non attribuée',
  'tovima.components.FindingItem.assignedToYou': 'Attribuée à vous',

  'tovima.components.Header.back': 'Retour',
  'tovima.components.Header.filters': 'Filtres',
  'tovima.components.Header.options': 'Options',
  'tovima.components.Header.refresh': 'Actualiser',

  'tovima.containers.TezkViewScreen.owner': 'Auteur',
  'tovima.containers.TezkViewScreen.coach': 'Coach',
  'tovima.containers.TezkViewScreen.collaborator': 'Collaborateur',
  'tovima.containers.TezkViewScreen.addTeam': "Ajouter l'équipe",
  'tovima.components.ItemHeader.menu': 'Menu',

  'tovima.components.MediaStrip.add': 'Ajouter une photo',
  'tovima.components.MediaStrip.photo': 'Photo {number}',

  'tovima.components.NotFoundComponent.title': 'Aucun contenu à afficher',
  'tovima.components.NotFoundComponent.content': 'Le contenu que vous cherchez a été supprimé',

  'tovima.components.PhotoEditor.done': 'Ok',
  'tovima.components.PhotoEditor.freeShape': 'Libre',
  'tovima.components.PhotoEditor.mirror': 'Miroir',
  'tovima.components.PhotoEditor.reset': 'Réinitialiser',
  'tovima.components.PhotoEditor.turn': 'Pivoter',
  'tovima.components.PhotoEditor.draw': 'Dessiner',
  'tovima.components.PhotoEditor.undo': 'Annuler le dernier trait',
  'tovima.components.PhotoEditor.red': 'Rouge',
  'tovima.components.PhotoEditor.yellow': 'Jaune',
  'tovima.components.PhotoEditor.blue': 'Bleu',
  'tovima.components.PhotoEditor.white': 'Blanc',
  'tovima.components.PhotoEditor.black': 'Noir',

  'tovima.components.Picker.doneLabel': 'Ok',
  'tovima.components.Picker.placeholder': 'Sélectionnez une option...',

  'tovima.components.RefreshButton.refresh': 'Actualiser',

  'tovima.components.RoutineItem.creationDateLabel': 'Démarrée : {humanizedDate}',
  'tovima.components.RoutineItem.completionDateLabel': 'Terminée : {humanizedDate}',
  'tovima.components.RoutineItem.noTypeLabel': 'Sans type',

  'tovima.components.SearchBar.clear': 'Effacer la recherche',
  'tovima.components.SearchBar.filters': 'Filtres',

  'tovima.containers.SyncStatusBadge.errorTitle': 'Un problème est survenu',
  'tovima.containers.SyncStatusBadge.errorMessage':
    'Une erreur est survenue pendant la synchronisation.\n\nDétails : {details}',
  'tovima.containers.SyncStatusBadge.goesOnMessage':
    "L'application continue d'essayer d'elle-même.",
  'tovima.containers.SyncStatusBadge.retryButton': 'Réessayer',
  'tovima.containers.SyncStatusBadge.cancelButton': 'Annuler',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationTitle': 'Contenu hors connexion',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationMessage':
    "Faute d'accès à Internet, ce contenu est enregistré sur votre appareil.\nDès que la connexion sera stable, il sera envoyé et vous pourrez le partager avec votre équipe.",

  'tovima.containers.TeamListScreen.TeamListItem.members':
    '{number, plural, =1 {one member} other {# members}}',
  'tovima.containers.TeamListScreen.TeamListItem.leader': "Chef d'équipe",

  'tovima.components.TeskFeedCard.like': "J'aime, {total}",
  'tovima.components.TeskFeedCard.comments': 'Commentaires, {total}',
  'tovima.components.TeskFeedCard.share': 'Partager, {total}',

  'tovima.components.NotLoaded.title': 'Impossible de charger ce contenu',
  'tovima.components.NotLoaded.offline':
    'Veuillez connecter votre téléphone à Internet et réessayer.',
  'tovima.components.NotLoaded.retry': 'Réessayer',
  'tovima.components.TeskOfflineState.title': 'Impossible de charger le contenu du Tesk',
  'tovima.components.TeskOfflineState.message':
    'Réseau limité ou indisponible.\nVeuillez réessayer plus tard.',

  'tovima.components.TranslatedContentIndicator.translatedTitle': "Langue d'origine : {language}",

  'tovima.components.commentCard.translateComment': 'Traduire le commentaire',
  'tovima.components.commentCard.seeOriginal': "Voir l'original ({lang})",
  'tovima.components.commentCard.replyButton': 'Répondre',

  'tovima.hocs.withDiscardChangesConfirmation.discardChanges': 'Abandonner les modifications',
  'tovima.hocs.withDiscardChangesConfirmation.discardMessage':
    'Vos dernières modifications seront perdues. Cette action est irréversible.',
  'tovima.hocs.withDiscardChangesConfirmation.saveChangesOptions': 'Sauvegarder et fermer',

  'tovima.hocs.withImagePicking.errorTitle': 'Impossible de créer votre photo',
  'tovima.hocs.withImagePicking.errorMessage': 'Veuillez réessayer.',
  'tovima.hocs.withImagePicking.errorPickingImageTitle':
    'Impossible de récupérer la photo de votre galerie',
  'tovima.hocs.withImagePicking.errorPickingImageMessage': 'Message: {errorMessage}',
  'tovima.hocs.withImagePicking.deleteConfirmationTitle': "Supprimer l'image ?",
  'tovima.hocs.withImagePicking.deleteConfirmationMessage':
    'Voulez-vous vraiment supprimer cette image ?',
  'tovima.hocs.withImagePicking.deleteButton': 'Supprimer',
  'tovima.hocs.withImagePicking.cancelButton': 'Annuler',

  'tovima.hocs.withImagesManagement.errorTitle': 'Impossible de créer votre photo',
  'tovima.hocs.withImagesManagement.errorMessage': 'Veuillez réessayer.',
  'tovima.hocs.withImagesManagement.errorPickingImageTitle':
    'Impossible de récupérer la photo de votre galerie',
  'tovima.hocs.withImagesManagement.errorPickingImageMessage': 'Détails : {errorMessage}',
  'tovima.hocs.withImagesManagement.errorImageSizeMessage':
    "L'image choisie dépasse {maxImageSize} Mo.\nVeuillez en choisir une autre.",
  'tovima.hocs.withImagesManagement.deleteConfirmationTitle': "Supprimer l'image ?",
  'tovima.hocs.withImagesManagement.deleteConfirmationMessage':
    'Voulez-vous vraiment supprimer cette image ?',
  'tovima.hocs.withImagesManagement.deleteButton': 'Supprimer',
  'tovima.hocs.withImagesManagement.cancelButton': 'Annuler',
  'tovima.hocs.withImagesManagement.takePhoto': 'Prendre une photo',
  'tovima.hocs.withImagesManagement.selectFromGallery': 'Choisir dans la galerie',

  'tovima.containers.AccountLocation.businessUnitLabel': 'Unité commerciale',
  'tovima.containers.AccountLocation.countryLabel': 'Pays',
  'tovima.containers.AccountLocation.siteLabel': 'Site',
  'tovima.containers.AccountLocation.continueButton': 'Continuer',

  'tovima.containers.AccountSelector.noResults': 'Aucun utilisateur trouvé',
  'tovima.containers.AccountSelector.searchTermNoResult':
    'Désolé, aucun résultat pour "{searchInputText}".',
  'tovima.containers.AccountSelector.inactiveUsersMessage':
    "Au moins un utilisateur sélectionné n'a pas activé son compte. Invitez-le à nous rejoindre.",
  'tovima.containers.AccountSelector.inactiveUsersTitle': 'Utilisateurs inactifs : ',
  'tovima.containers.AccountSelector.inactiveUsersActionClose': 'Fermer',
  'tovima.containers.AccountSelector.teamBannnerMessage':
    "Voici les membres de l'équipe \"{teamName}\". Pour trouver quelqu'un d'autre, utilisez la barre de recherche ci-dessus.",

  'tovima.containers.AddTeskTeam.coach': 'Coach',
  'tovima.containers.AddTeskTeam.collaborator': 'Collaborateur',
  'tovima.containers.AddTeskTeam.title': 'Équipe',
  'tovima.containers.AddTeskTeam.mainAction': 'Sauvegarder',
  'tovima.containers.AddTeskTeam.searchInputPlaceholder': 'Nom ou e-mail',
  'tovima.containers.AddTeskTeam.coachLoadBalance':
    'Coache {currentLoad} {maxLoad, plural, =0 {Tesks} one {sur # Tesk} other {sur # Tesks}}',
  'tovima.containers.AddTeskTeam.collaboratorLimitMessage': '5 collaborateurs au maximum',
  'tovima.containers.AddTeskTeam.noResults': 'Aucun utilisateur trouvé',
  'tovima.containers.AddTeskTeam.searchTermNoResult': 'Désolé, aucun résultat pour "{searchTerm}".',
  'tovima.containers.AddTeskTeam.inactiveUsersMessage':
    "Au moins un utilisateur sélectionné n'a pas activé son compte Mendu. Invitez-le à nous rejoindre.",
  'tovima.containers.AddTeskTeam.inactiveUsersTitle': 'Utilisateurs inactifs : ',
  'tovima.containers.AddTeskTeam.inactiveUsersActionClose': 'Fermer',
  'tovima.containers.AddTeskTeam.showingTeamMembersMessage':
    "Les membres de votre équipe apparaissent maintenant en premier. Pour ajouter quelqu'un d'autre, cherchez son nom dans la barre de recherche.",
  'tovima.containers.AddTeskTeam.showingTeamMembersActionClose': 'Ok',

  'tovima.containers.Camera.errorTakingPhotoTitle': 'Impossible de prendre la photo',
  'tovima.containers.Camera.tryAgainMessage': 'Veuillez réessayer.',
  'tovima.containers.Camera.errorPermissionTitle':
    'Nous avons besoin de votre autorisation pour prendre et enregistrer des photos',
  'tovima.containers.Camera.flash':
    'Flash : {flashMode, select, on {activé} off {désactivé} other {automatique}}',
  'tovima.containers.Camera.switchCamera': 'Changer de caméra',

  'tovima.containers.ChallengeFormScreen.createTitle': 'Nouveau défi',
  'tovima.containers.ChallengeFormScreen.create': 'Créer',
  'tovima.containers.ChallengeFormScreen.editTitle': 'Modifier le défi',
  'tovima.containers.ChallengeFormScreen.edit': 'Mettre à jour',
  'tovima.containers.ChallengeFormScreen.save': 'Sauvegarder',
  'tovima.containers.ChallengeFormScreen.attributes': 'Localisation',
  'tovima.containers.ChallengeFormScreen.tags': 'Étiquettes',
  'tovima.containers.ChallengeFormScreen.challengeName': 'Nom',
  'tovima.containers.ChallengeFormScreen.category': 'Catégorie',
  'tovima.containers.ChallengeFormScreen.objective': 'Objectif',
  'tovima.containers.ChallengeFormScreen.kpi': 'KPI',
  'tovima.containers.ChallengeFormScreen.startDate': 'Date de début',
  'tovima.containers.ChallengeFormScreen.finishDate': 'Date de fin',
  'tovima.containers.ChallengeFormScreen.description': 'Description',
  'tovima.containers.ChallengeFormScreen.addRewards': 'Ajouter des récompenses',
  'tovima.containers.ChallengeFormScreen.rewards': 'Récompenses',
  'tovima.containers.ChallengeFormScreen.attributesCounter':
    '{attributeName} {attributesCount, plural, =1 {} other {, et {attributesCountMinusOne} de plus}}',
  'tovima.containers.ChallengeFormScreen.creatingChallenge': 'Création de votre défi',
  'tovima.containers.ChallengeFormScreen.updatingChallenge': 'Mise à jour de votre défi',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesText1':
    "Aucun objectif pour l'instant. Ajoutez-en un sur la plateforme web, dans les paramètres de votre organisation.",
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesLabelText': 'Objectif',
  'tovima.containers.ChallengeFormScreen.invalidCharacterError':
    "Supprimez le caractère '{invalidCharacter}' pour continuer",

  'tovima.containers.ChallengeSettingsLocation.applyButton': 'Appliquer',

  'tovima.containers.ChallengeSettingsTags.applyButton': 'Appliquer',

  'tovima.containers.ChallengeCommentsList.noCommentsFoundTitle': "Ce défi n'a aucun commentaire",

  'tovima.containers.ChallengeInfo.status.active': 'Actif',
  'tovima.containers.ChallengeInfo.status.startsSoon': 'Commence bientôt',
  'tovima.containers.ChallengeInfo.status.closed': 'Clos',
  'tovima.containers.ChallengeInfo.startDate': 'Date de début',
  'tovima.containers.ChallengeInfo.finishDate': 'Date de fin',
  'tovima.containers.ChallengeInfo.description': 'Description',
  'tovima.containers.ChallengeInfo.owner': 'Auteur',
  'tovima.containers.ChallengeInfo.kpi': 'KPI',
  'tovima.containers.ChallengeInfo.category': 'Catégorie',
  'tovima.containers.ChallengeInfo.objective': 'Objectif',
  'tovima.containers.ChallengeInfo.location': 'Localisation',
  'tovima.containers.ChallengeInfo.tags': 'Étiquettes',
  'tovima.containers.ChallengeInfo.rewards': 'Récompenses',

  'tovima.containers.ChallengesTeskList.emptyStateTitle': "Ce défi n'a aucun Tesk",

  'tovima.containers.ChallengeViewScreen.edit': 'Modifier',
  'tovima.containers.ChallengeViewScreen.tesks': 'Tesks',
  'tovima.containers.ChallengeViewScreen.comments': 'Commen\u00adtaires',
  'tovima.containers.ChallengeViewScreen.info': 'Infos',
  'tovima.containers.ChallengeViewScreen.delete': 'Supprimer',
  'tovima.containers.ChallengeViewScreen.cancel': 'Annuler',
  'tovima.containers.ChallengeViewScreen.addNewTesk': 'Ajouter un nouveau Tesk',
  'tovima.containers.ChallengeViewScreen.isDeleting': 'Suppression de votre défi en cours',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationTitle': 'Supprimer le défi ?',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationMessage':
    'Voulez-vous vraiment supprimer ce défi ?',
  'tovima.containers.ChallengeViewScreen.noChallenge': "Il n'y a aucun défi ici.",
  'tovima.containers.ChallengeViewScreen.challengeHasBeenRemoved':
    'Le défi que vous cherchez a été supprimé.',

  'tovima.containers.ConfirmAccountLocationScreen.headerTitle':
    'Veuillez confirmer votre localisation pour continuer avec Mendu',
  'tovima.containers.ConfirmAccountLocationScreen.logout': 'Se déconnecter',

  'tovima.containers.ConnectivityIndicator.offlineTitle': 'Hors connexion',

  'tovima.containers.CreateImprovementIdeaScreen.title': "Idée d'amélioration",
  'tovima.containers.CreateImprovementIdeaScreen.createButton': 'Créer',
  'tovima.containers.CreateImprovementIdeaScreen.placeholder': "Titre de votre idée d'amélioration",

  'tovima.containers.CreateQuickAction.title': 'Correction',
  'tovima.containers.CreateQuickAction.createButton': 'Créer',
  'tovima.containers.CreateTesk.titleMissing': 'Il manque le titre.',
  'tovima.containers.CreateQuickAction.placeholder': 'Titre de votre correction',

  'tovima.components.InputFinancial.status.monthlyLabel': '/ mois',

  'tovima.containers.ProfileLocationsScreen.applyButton': 'Appliquer',

  'tovima.Profile.EditPersonalInformation.title': 'Mes informations',
  'tovima.Profile.EditPersonalInformation.save': 'Sauvegarder',
  'tovima.Profile.EditPersonalInformation.firstNameLabel': 'Prénom',
  'tovima.Profile.EditPersonalInformation.firstNamePlaceholder': 'Robert',
  'tovima.Profile.EditPersonalInformation.lastNameLabel': 'Nom',
  'tovima.Profile.EditPersonalInformation.lastNamePlaceholder': 'Martin',
  'tovima.Profile.EditPersonalInformation.nicknameLabel': 'Surnom',
  'tovima.Profile.EditPersonalInformation.nicknamePlaceholder': 'Rob',
  'tovima.Profile.EditPersonalInformation.emailLabel': 'E-mail',
  'tovima.Profile.EditPersonalInformation.jobPositionLabel': 'Poste',
  'tovima.Profile.EditPersonalInformation.jobPositionPlaceholder': "Chef d'équipe montage",
  'tovima.Profile.EditPersonalInformation.employeIdLabel': 'Matricule',
  'tovima.Profile.EditPersonalInformation.employeeIdPlaceholder': '153682',
  'tovima.Profile.EditPersonalInformation.locationLabel': 'Localisation',
  'tovima.Profile.EditPersonalInformation.tagsLabel': 'Étiquettes',
  'tovima.Profile.EditPersonalInformation.requiredField': 'Ce champ est obligatoire.',
  'tovima.Profile.EditPersonalInformation.invalidCharacterError':
    "Supprimez le caractère '{invalidCharacter}' pour continuer",

  'tovima.containers.ProfileTags.applyButton': 'Appliquer',

  'tovima.containers.Profile.EditSkills.editSkills': 'Compétences',
  'tovima.containers.Profile.EditSkills.save': 'Sauvegarder',
  'tovima.containers.Profile.EditSkills.addANewSkill': 'Ajouter une compétence',
  'tovima.containers.Profile.EditSkills.addButton': 'Ajouter',
  'tovima.containers.Profile.EditSkills.skillAlreadyExists': 'Cette compétence existe déjà',
  'tovima.containers.Profile.EditSkills.invalidCharacterError':
    "Supprimez le caractère '{invalidCharacter}' pour continuer",

  'tovima.components.EditTextProperty.invalidCharacterError':
    "Supprimez le caractère '{invalidCharacter}' pour continuer",

  'tovima.containers.TeskCard.challengeStarts': 'Commence {formattedDate}',
  'tovima.containers.TeskCard.challengeEnds': 'Se termine {formattedDate}',
  'tovima.containers.TeskCard.challengeClosed': 'Clos {formattedDate}',
  'tovima.containers.TeskCard.tesk': '{tesksQty, plural, offset:0 one {# Tesk} other {# Tesks}}',

  'tovima.containers.ExplorerScreen.tesksTabTitle': 'Tesks',
  'tovima.containers.ExplorerScreen.challengesTabTitle': 'Défis',
  'tovima.containers.ExplorerScreen.usersTabTitle': 'Utilisateurs',

  'tovima.containers.ExplorerScreen.ListEmptyState.title': "Rien à afficher pour l'instant",
  'tovima.containers.ExplorerScreen.ListEmptyState.message':
    'Commencez par créer un Tesk ou par participer à un défi',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchTitle': 'Désolé ! Aucun résultat',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchMessage':
    "Essayez avec d'autres mots-clés",
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineTitle': 'Désolé ! Aucun résultat',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineMessage':
    "Aucun résultat dans les données de l'appareil.\nVeuillez connecter votre téléphone à Internet et réessayer.",

  'tovima.containers.FilterTeskScreen.filtersTabTitle': 'Filtres',
  'tovima.containers.FilterTeskScreen.groupsTabTitle': 'Groupes',
  'tovima.containers.FilterTeskScreen.header.apply': 'Appliquer',

  'tovima.containers.FilterTeskScreen.GroupRow.details': 'Détails : {title}',

  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateTitle': 'Rien à voir ici...',
  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateText': 'Aucun groupe à afficher',
  'tovima.containers.FilterTeskScreen.GroupsTab.alreadySelectedFilter':
    'Si vous sélectionnez un groupe, il remplace le filtre choisi et la liste des Tesks est mise à jour.',

  'tovima.containers.FilterTeskScreen.WarningBanner.close': 'Fermer',

  'tovima.containers.FilterTeskScreen.FiltersTab.group': 'Groupe',
  'tovima.containers.FilterTeskScreen.FiltersTab.myTeams': 'Mes équipes',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType': 'Type de Tesk',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.improvementIdea': "Idée d'amélioration",
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.quickAction': 'Correction',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.all': 'Tous',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition': 'Statut du Tesk',
  'tovima.containers.FilterTeskScreen.FiltersTab.category': 'Catégorie',
  'tovima.containers.FilterTeskScreen.FiltersTab.myrole': 'Mon rôle',
  'tovima.containers.FilterTeskScreen.FiltersTab.area': 'Département',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.inprogress': 'En cours',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.readytoimplement': 'Non mis en place',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.learned': 'Appris',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.completed': 'Terminé',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.mytesks': 'Auteur',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.coaching': 'Coach',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.collaborate': 'Collaborateur',
  'tovima.containers.FilterTeskScreen.FiltersTab.alreadySelectedGroup':
    'Si vous sélectionnez un filtre, il remplace le groupe choisi et la liste des Tesks est mise à jour.',

  'tovima.containers.FindingScreen.AddressFindingScreen.whatDidYouDo': "Qu'avez-vous fait ?",
  'tovima.containers.FindingScreen.AddressFindingScreen.addressFinding': 'Traiter la constatation',
  'tovima.containers.FindingScreen.AddressFindingScreen.markAsResolved': 'Marquer comme résolue',
  'tovima.containers.FindingScreen.AddressFindingScreen.syncPending':
    "Cette constatation doit d'abord être synchronisée pour être marquée comme résolue.",
  'tovima.containers.FindingScreen.AddressFindingScreen.creatingTesk': 'Création de votre Tesk...',
  'tovima.containers.FindingScreen.AddressFindingScreen.invalidCharacterError':
    "Supprimez le caractère '{invalidCharacter}' pour continuer",

  'tovima.containers.FindingAssigneesScreen.accountsLimitMessage': '{limit} personnes au maximum',

  'tovima.containers.FindingScreen.EditFindingScreen.editFinding': 'Constatation',
  'tovima.containers.FindingScreen.EditFindingScreen.situation': 'Nom de la constatation',
  'tovima.containers.FindingScreen.EditFindingScreen.selectOption': 'Choisir les responsables',
  'tovima.containers.FindingScreen.EditFindingScreen.resolutionFlow': 'Mode de résolution',
  'tovima.containers.FindingScreen.EditFindingScreen.invalidCharacterError':
    "Supprimez le caractère '{invalidCharacter}' pour continuer",
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundTitle':
    'Cette constatation a été mise à jour',
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundMessage':
    'La constatation que vous cherchez a été synchronisée. Ses informations ne sont plus disponibles ici.',

  'tovima.containers.FindingScreen.OfflineAlert.alertDescription':
    'Oups, la connexion est perdue.\nCertaines fonctions peuvent être indisponibles hors connexion.',
  'tovima.containers.FindingScreen.OfflineAlert.learnMore': 'En savoir plus',

  'tovima.containers.FindingScreen.deleteFindingConfirmationTitle': 'Supprimer la constatation ?',
  'tovima.containers.FindingScreen.deleteFindingConfirmationMessage':
    'Cet élément sera supprimé immédiatement. Cette action est irréversible.',
  'tovima.containers.FindingScreen.completedAlertText':
    'Cette constatation est déjà résolue. Touchez ici pour voir la solution.',
  'tovima.containers.FindingScreen.inProgressAlertText':
    'Cette constatation est en cours de traitement. Touchez ici pour voir où elle en est.',
  'tovima.containers.FindingScreen.findingNotFoundTitle': 'Cette constatation a été mise à jour',
  'tovima.containers.FindingScreen.findingNotFoundMessage':
    'La constatation que vous cherchez a été synchronisée. Ses informations ne sont plus disponibles ici.',
  'tovima.containers.FindingScreen.creatingTesk': 'Création de votre Tesk...',

  'tovima.containers.FindingsToAddress.title': 'Constatations à résoudre',
  'tovima.containers.FindingsToAddress.emptyStateTitle': 'Tout est fait !',
  'tovima.containers.FindingsToAddress.emptyStateMessage':
    "Vous n'avez plus de constatation à résoudre.\nBonne journée !",

  'tovima.containers.ForgotPasswordScreen.emailOrUsernameTextInputLabel': 'E-mail / identifiant',
  'tovima.containers.ForgotPasswordScreen.headerTitle': 'Mot de passe oublié',
  'tovima.containers.ForgotPasswordScreen.instructionsMessage':
    'Pas de mot de passe ? Nous vous enverrons par e-mail les instructions pour le réinitialiser.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordButtonTitle':
    'Réinitialiser le mot de passe',
  'tovima.containers.ForgotPasswordScreen.fieldIsRequired': 'Obligatoire',
  'tovima.containers.ForgotPasswordScreen.emailIsInvalid': 'Adresse e-mail non valide.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordErrorModalTitle':
    "Le mot de passe n'a pas pu être réinitialisé.",
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalTitle': "C'est fait !",
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalMessage':
    'Nous vous avons envoyé par e-mail les instructions pour réinitialiser votre mot de passe.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordDismissModalAction': 'Fermer',
  'tovima.containers.ForgotPasswordScreen.The_account_is_not_a_valid_account':
    'Aucun compte valide ne correspond à cet e-mail.',

  'tovima.sagas.checkAccountStatus.genericError': 'Un problème est survenu, veuillez réessayer.',

  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.businessUnits':
    'Unité commerciale',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.countries': 'Pays',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.sites': 'Site',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.areas': 'Département',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.products': 'Produit',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.others': 'Autre',

  'tovima.containers.HelpScreen.help_title': 'Aide',
  'tovima.containers.HelpScreen.help_message':
    "En cas de problème ou de question, écrivez-nous dans le chat ou consultez notre centre d'aide, qui répond aux questions les plus fréquentes.",
  'tovima.containers.HelpScreen.helpCenterMessage':
    "En cas de problème, consultez notre centre d'aide, qui répond aux questions les plus fréquentes.",
  'tovima.containers.HelpScreen.help_center': "Centre d'aide",
  'tovima.containers.HelpScreen.chat': "Discuter avec l'assistance",

  'tovima.containers.TermsOfServiceAlert.termsOfService': "Conditions d'utilisation",
  'tovima.containers.TermsOfServiceAlert.message':
    'Vous y êtes presque ! Pour commencer, veuillez accepter :',
  'tovima.containers.TermsOfServiceAlert.ourTermsOfService': "Nos conditions d'utilisation",
  'tovima.containers.TermsOfServiceAlert.ourPrivacyPolicy': 'Notre politique de confidentialité',
  'tovima.containers.TermsOfServiceAlert.yourOrganizationTerms':
    "Les conditions d'utilisation de votre organisation",
  'tovima.containers.TermsOfServiceAlert.acceptButton': 'Accepter',
  'tovima.containers.TermsOfServiceAlert.logOutButton': 'Se déconnecter',

  'tovima.containers.MainScreen.routineCardTitle': 'Mes routines',
  'tovima.containers.MainScreen.routineCardMessage':
    "Prêts, partez ! Une routine pour repérer ce que l'on peut améliorer.",
  'tovima.containers.MainScreen.routineCardAction': 'Voir les routines',
  'tovima.containers.MainScreen.improvementIdea': "Idée d'amélioration",
  'tovima.containers.MainScreen.quickAction': 'Action rapide',
  'tovima.containers.MainScreen.challenge': 'Défi',
  'tovima.containers.MainScreen.quickActionEmptyState':
    "Regardez autour de vous : quelque chose n'est pas à sa place ? Un risque pour la sécurité ? Réglons ça !",
  'tovima.containers.MainScreen.improvementIdeaEmptyState':
    'Vous avez une solution pour simplifier ou améliorer votre travail ? 1 % de mieux, ça commence ici !',
  'tovima.containers.MainScreen.challengeEmptyState':
    'Assez de voir toujours le même problème ? Invitez votre équipe à chercher une solution avec vous !',
  'tovima.containers.MainScreen.validateIdeas': 'Valider des idées',
  'tovima.containers.MainScreen.validateIdeasDescription':
    'Avez-vous des idées en attente de validation ? Jetez un œil.',
  'tovima.containers.MainScreen.goToValidations': 'Voir les validations',
  'tovima.containers.MainScreen.create': 'Créer',
  'tovima.containers.MainScreen.activeChallenges': 'Défis actifs',
  'tovima.containers.MainScreen.ideasInProgress': 'Tesks en cours',
  'tovima.containers.MainScreen.myTeamsInProgressTesks': 'Tesks en cours de mes équipes',
  'tovima.containers.MainScreen.offlineTesks': 'Tesks hors connexion',
  'tovima.containers.MainScreen.findingsToAddress': 'Constatations à résoudre',
  'tovima.containers.MainScreen.seeAll': 'Tout voir',
  'tovima.containers.MainScreen.ends': 'se termine',
  'tovima.containers.MainScreen.hello': 'Bonjour {name} !',
  'tovima.containers.MainScreen.welcomeBack': 'Bon retour parmi nous !',
  'tovima.containers.MainScreen.headerSubtitle':
    "Vos actions créent une culture. Que faites-vous aujourd'hui ?",
  'tovima.containers.MainScreen.goToProfile': 'Voir le profil',
  'tovima.containers.MainScreen.addPicture': 'Ajoutez votre photo',
  'tovima.containers.MainScreen.lastUpdate': 'Dernière mise à jour',
  'tovima.containers.MainScreen.offlineAlert':
    'Oups, la connexion est perdue. Certaines fonctions peuvent être indisponibles hors connexion.',
  'tovima.containers.MainScreen.offlineLearnMore': 'En savoir plus',

  'tovima.components.ImageGallery.title': 'Image',
  'tovima.components.ImageGallery.error':
    "Une erreur est survenue pendant le chargement de l'image.",

  'tovima.containers.AdjustTeskScreen.in_progress': 'En cours',
  'tovima.containers.AdjustTeskScreen.complete': 'Étape terminée',
  'tovima.containers.AdjustTeskScreen.solution_question': 'Quelle solution ?',
  'tovima.containers.AdjustTeskScreen.solution_question_placeholder':
    'Que faut-il changer dans le standard, le processus, la check-list, la conception, etc. pour que cette solution dure ?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationLabel':
    'De quoi avez-vous besoin pour la mettre en place ?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationPlaceholder':
    "Veuillez indiquer pourquoi cette solution n'a pas été mise en place.",
  'tovima.containers.AdjustTeskScreen.save_action': 'Sauvegarder',
  'tovima.containers.AdjustTeskScreen.missing_fields_validation':
    "Champs manquants : pour continuer cette étape, remplissez les champs incomplets de l'étape précédente.",
  'tovima.containers.AdjustTeskScreen.missingFieldsActionValidation': 'Compléter',
  'tovima.containers.AdjustTeskScreen.suggestTitle': 'Suggérer ce Tesk ailleurs',
  'tovima.containers.AdjustTeskScreen.tagsScreenTitle': 'Suggérer le Tesk',
  'tovima.containers.AdjustTeskScreen.completeTeskLabel': 'Marquer ce Tesk comme terminé',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogTitle': 'Bravo !',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogMessage':
    'Vous avez terminé ce Tesk. Voulez-vous ajouter les impacts ?',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogOkButton': 'Ajouter les impacts',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogCloseButton': 'Fermer',

  'tovima.containers.CheckTeskScreen.alertTitle': 'Marquer comme appris ?',
  'tovima.containers.CheckTeskScreen.alertMessage':
    'Si vous marquez ce Tesk comme appris, les données des étapes suivantes seront effacées. Voulez-vous continuer ?',
  'tovima.containers.CheckTeskScreen.alertProceed': 'Continuer',
  'tovima.containers.CheckTeskScreen.alertCancel': 'Annuler',
  'tovima.containers.CheckTeskScreen.in_progress': 'En cours',
  'tovima.containers.CheckTeskScreen.complete': 'Étape terminée',
  'tovima.containers.CheckTeskScreen.experiment_question': "L'expérience a-t-elle fonctionné ?",
  'tovima.containers.CheckTeskScreen.learn_question': "Qu'a-t-on appris ?",
  'tovima.containers.CheckTeskScreen.placeholder':
    "C'est en échouant que l'on apprend. Que feriez-vous autrement la prochaine fois ? Qu'est-ce qui vous a surpris ?",
  'tovima.containers.CheckTeskScreen.missing_fields':
    "Champs manquants : pour continuer cette étape, remplissez les champs incomplets de l'étape précédente.",
  'tovima.containers.CheckTeskScreen.missing_fields_action': 'Compléter',
  'tovima.containers.CheckTeskScreen.finish_action': 'Terminer le Tesk',
  'tovima.containers.CheckTeskScreen.modal_title': "Vous en savez plus qu'avant",
  'tovima.containers.CheckTeskScreen.modal_message':
    "L'expérience n'a pas fonctionné, mais aujourd'hui nous avons appris quelque chose.\n\nVoulez-vous créer un nouveau Tesk ?",
  'tovima.containers.CheckTeskScreen.button_yes': 'Oui',
  'tovima.containers.CheckTeskScreen.button_no': 'Non',
  'tovima.containers.CheckTeskScreen.save': 'Sauvegarder',

  'tovima.containers.DoTeskScreen.labelInProgress': 'En cours',
  'tovima.containers.DoTeskScreen.labelComplete': 'Étape terminée',
  'tovima.containers.DoTeskScreen.title': "Qu'avez-vous fait ?",
  'tovima.containers.DoTeskScreen.missingFieldsMessage':
    'Pour commencer cette étape du Tesk, ajoutez un coach.',
  'tovima.containers.DoTeskScreen.missingFieldsAction': 'Ajouter un coach',
  'tovima.containers.DoTeskScreen.missingFieldsActionValidation': 'Compléter',
  'tovima.containers.DoTeskScreen.save': 'Sauvegarder',
  'tovima.containers.DoTeskScreen.placeholder':
    "Faites une petite expérience pour valider tout ou partie de votre idée. Un prototype ou une simulation ultra-simple ? Essayer coûte moins cher qu'analyser !",
  'tovima.containers.DoTeskScreen.missing_fields_validation':
    "Champs manquants : pour continuer cette étape, remplissez les champs incomplets de l'étape précédente.",

  'tovima.containers.TezkViewScreen.plan.problem': 'Quel est le problème ?',
  'tovima.containers.TezkViewScreen.plan.problemPlaceholder':
    "Décrivez clairement et brièvement ce que l'équipe doit résoudre. Un problème bien posé est à moitié résolu",
  'tovima.containers.TezkViewScreen.plan.idea': "Quelle est l'idée ?",
  'tovima.containers.TezkViewScreen.plan.ideaPlaceholder':
    'Comment réduire, éliminer ou éviter le problème ? Pouvez-vous agir sur la cause racine ? Quel serait un bon premier pas ?',
  'tovima.containers.TezkViewScreen.plan.result': 'Résultat attendu ?',
  'tovima.containers.TezkViewScreen.plan.resultPlaceholder':
    "Que se passera-t-il si vous mettez votre idée en place ? Décrivez le bénéfice ou l'amélioration possible. Pouvez-vous le chiffrer ?",
  'tovima.containers.TezkViewScreen.plan.inProgress': 'En cours',
  'tovima.containers.TezkViewScreen.plan.complete': 'Étape terminée',
  'tovima.containers.TezkViewScreen.plan.category': 'Choisir les catégories',
  'tovima.containers.TezkViewScreen.plan.categoryScreenTitle': 'Catégorie',
  'tovima.containers.TezkViewScreen.plan.next': 'Suivant',
  'tovima.containers.TezkViewScreen.plan.save': 'Sauvegarder',

  'tovima.containers.ImprovementIdeaViewScreen.review.optionalStage': 'Facultatif',
  'tovima.containers.ImprovementIdeaViewScreen.review.stageComplete': 'Étape terminée',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetaryDescription':
    '{amount} {currency} / mois',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetarySuffix': '{currency} / mois',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionTitle':
    'Quelles sont les économies ?',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionLabel':
    'Quelles sont les économies ?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCostReductionTitle': 'Économies',
  'tovima.containers.ImprovementIdeaViewScreen.review.revenueTitle': 'Combien de revenus en plus ?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueLabel':
    'Combien de revenus en plus, à peu près ?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueTitle': 'Revenus',
  'tovima.containers.ImprovementIdeaViewScreen.review.investmentTitle':
    "Quel est l'investissement ?",
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentLabel':
    "Quel est l'investissement ?",
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentTitle': 'Investissement',
  'tovima.containers.ImprovementIdeaViewScreen.review.estimationExplanationTitle':
    'Comment avez-vous estimé les bénéfices ?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationPlaceholder':
    'Racontez par exemple tout ce qui a bien marché, ou ce qui aurait pu aller encore mieux.',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationTitle':
    'Bénéfices estimés',
  'tovima.containers.ImprovementIdeaViewScreen.review.categoriesTitle':
    "Quel bénéfice pour l'entreprise ?",
  'tovima.containers.ImprovementIdeaViewScreen.review.editCategoriesTitle': 'Bénéfices',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionTitle': 'Gain de temps',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionLabel':
    'Combien de temps avez-vous gagné ?',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedTitle': 'Temps investi',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedLabel':
    'Combien de temps avez-vous investi ?',

  'tovima.containers.TezkViewScreen.teskSettings': 'À propos',
  'tovima.containers.TezkViewScreen.share': 'Partager',
  'tovima.containers.TezkViewScreen.addToChallenge': 'Ajouter à un défi',
  'tovima.containers.TezkViewScreen.comments': 'Commentaires',
  'tovima.containers.TezkViewScreen.notes': 'Notes',
  'tovima.containers.TezkViewScreen.validate': 'Valider',
  'tovima.containers.TezkViewScreen.delete': 'Supprimer',
  'tovima.containers.TezkViewScreen.plan': '{context, select, pdca {Planifier} mendu {Relier}}',
  'tovima.containers.TezkViewScreen.do':
    '{context, select, pdca {Développer} mendu {Expérimenter}}',
  'tovima.containers.TezkViewScreen.check': '{context, select, pdca {Contrôler} mendu {Vérifier}}',
  'tovima.containers.TezkViewScreen.adjust': '{context, select, pdca {Ajuster} mendu {Étendre}}',
  'tovima.containers.TezkViewScreen.review': 'Revoir',
  'tovima.containers.TezkViewScreen.points':
    '{points, plural, offset:0 one {# point} other {# points}}',
  'tovima.containers.TezkViewScreen.improvementIdea': "Idée d'amélioration",
  'tovima.containers.TezkViewScreen.title': 'Supprimer le Tesk ?',
  'tovima.containers.TezkViewScreen.message':
    'Voulez-vous vraiment supprimer ce Tesk ? Cette action est irréversible.',
  'tovima.containers.TezkViewScreen.deleteButton': 'Supprimer',
  'tovima.containers.TezkViewScreen.cancelButton': 'Annuler',
  'tovima.containers.TezkViewScreen.deleteError':
    'Un problème est survenu pendant la suppression de votre Tesk.',
  'tovima.containers.TezkViewScreen.unsyncContentAlert':
    "Une partie du contenu n'est pas encore envoyée. Elle sera synchronisée dès que vous aurez une connexion Internet.",
  'tovima.containers.TezkViewScreen.understoodUnsyncContentAlert': 'Compris',
  'tovima.containers.TezkViewScreen.notFoundTeskTitle': "Il n'y a aucun Tesk ici",
  'tovima.containers.TezkViewScreen.notFoundTeskMessage':
    'Le Tesk que vous cherchez a été supprimé.',
  'tovima.containers.TezkViewScreen.teskFromFindingMessage':
    'Saisissons cette occasion de progresser : comprendre le problème, expérimenter et en tirer des leçons.',
  'tovima.containers.TezkViewScreen.translatingTesk': "Traduction de l'idée d'amélioration...",
  'tovima.containers.TezkViewScreen.loadingTesk': "Chargement de l'idée d'amélioration...",

  'tovima.profileScreen.Account.language': 'Langue',
  'tovima.profileScreen.Account.save': 'Sauvegarder',
  'tovima.profileScreen.Account.changingLangMessage': 'Changement de langue...',

  'tovima.containers.LocationScreen.businessUnit': 'Unité commerciale',
  'tovima.containers.LocationScreen.country': 'Pays',
  'tovima.containers.LocationScreen.mainAction': 'Sauvegarder',
  'tovima.containers.LocationScreen.missingFieldsMessage':
    'Tous les champs de localisation sont obligatoires. Veuillez remplir les champs manquants.',
  'tovima.containers.LocationScreen.missingFieldsTitle': 'Champs manquants :',
  'tovima.containers.LocationScreen.site': 'Site',
  'tovima.containers.LocationScreen.title': 'Localisation',
  'tovima.containers.LocationScreen.attributesCounter':
    '{attributeName} {attributesCount, plural, =1 {} other {, et {attributesCountMinusOne} de plus}}',
  'tovima.containers.LocationScreen.applyButton': 'Appliquer',

  'tovima.containers.LoginScreen.headerTitle': 'Se connecter',
  'tovima.containers.LoginScreen.emailOrUsernameTextInputLabel': 'E-mail / identifiant',
  'tovima.containers.LoginScreen.continueButton': 'Continuer',
  'tovima.containers.LoginScreen.loadingLabel': 'Chargement...',
  'tovima.containers.LoginScreen.fieldIsRequired': 'Ce champ est obligatoire',
  'tovima.containers.LoginScreen.emailOrUsernameIsInvalid': 'E-mail ou identifiant non valide',
  'tovima.containers.LoginScreen.alternativeLoginsLabel': 'ou continuer avec',
  'tovima.containers.LoginScreen.continueWithGoogle': 'Google',
  'tovima.containers.LoginScreen.continueWithMicrosoft': 'Microsoft',
  'tovima.containers.LoginScreen.auth0Button': 'Connexion SSO',
  'tovima.containers.LoginScreen.helpButtonMessage': "Besoin d'aide ?",

  'tovima.containers.MediaManagementScreen.title': 'Images',
  'tovima.containers.MediaManagementScreen.description':
    'Vous pouvez ajouter {maxImages, plural, =1 {one image} other {up to # images}}.',
  'tovima.containers.MediaManagementScreen.saveButton': 'Sauvegarder',

  'tovima.containers.NotesScreen.inputPlaceholder': 'Saisissez vos notes ici',
  'tovima.containers.NotesScreen.invalidCharacterError':
    "Supprimez le caractère '{invalidCharacter}' pour continuer",
  'tovima.containers.NotesScreen.inputPlaceholderReadOnly': 'Aucune note à afficher',

  'tovima.containers.NotificationsScreen.title': 'Notifications',
  'tovima.containers.NotificationsScreen.noNotifications': "Aucune notification pour l'instant",
  'tovima.containers.NotificationsScreen.stayTuned':
    "Restez à l'écoute ! Les notifications sur votre activité apparaîtront ici",
  'tovima.containers.NotificationsScreen.offlineStateTitle': 'Indisponible',
  'tovima.containers.NotificationsScreen.offlineStateMessage':
    'Impossible de charger vos notifications hors connexion.\nVeuillez réessayer quand la connexion Internet sera stable.',

  'tovima.components.OfflineInfo.title': 'Mode hors connexion',
  'tovima.components.OfflineInfo.message':
    "La connexion Internet est lente ou absente. Certaines sections sont désactivées ou limitées.\n\nVous pouvez quand même créer des Tesks et parcourir le contenu déjà chargé.\n\nCe que vous créez est enregistré sur votre appareil et porte un repère tant qu'il n'est pas synchronisé avec nos serveurs.",

  'tovima.containers.PasswordScreen.headerTitle': 'Se connecter',
  'tovima.containers.PasswordScreen.passwordTextInputLabel ': 'Mot de passe',
  'tovima.containers.PasswordScreen.fieldIsRequired': 'Le mot de passe est obligatoire',
  'tovima.containers.PasswordScreen.login': 'Se connecter',
  'tovima.containers.PasswordScreen.loading': 'Chargement...',
  'tovima.containers.PasswordScreen.forgottenPassword': 'Mot de passe oublié ?',
  'tovima.containers.PasswordScreen.resetPassword': 'Réinitialiser',

  'tovima.components.ProblemSolvingScreen.title':
    "La résolution de problèmes n'est pas disponible sur mobile",
  'tovima.components.ProblemSolvingScreen.content':
    'Pour en voir les détails, ouvrez notre application web.',

  'tovima.containers.Profile.About.AboutCard.about': 'À propos',
  'tovima.containers.Profile.About.AboutCard.location': 'Localisation',
  'tovima.containers.Profile.About.AboutCard.tags': 'Étiquettes',

  'tovima.containers.Profile.About.SkillsCard.skills': 'Compétences',
  'tovima.containers.Profile.EmptySkills.title': 'Rien à voir ici...',
  'tovima.containers.Profile.EmptySkills.message':
    "Aucune compétence à afficher pour l'instant.\nTouchez le bouton Modifier pour en ajouter",
  'tovima.containers.Profile.EmptySkills.messageThirdPerson':
    "Aucune compétence à afficher pour l'instant.",

  'tovima.containers.Profile.EmptyLatestTesks.title': 'Aucun Tesk à afficher',
  'tovima.containers.Profile.EmptyLatestTesks.message':
    "Pour voir de l'activité sur votre profil, commencez par créer un Tesk.",
  'tovima.containers.Profile.EmptyLatestTesks.messageThirdPerson':
    "Cet utilisateur n'a aucune activité à afficher.",

  'tovima.containers.Profile.Activity.PerformanceCard.title': 'Réussites',
  'tovima.containers.Profile.Activity.PerformanceCard.hightlighted': 'Tesks mis en avant',
  'tovima.containers.Profile.Activity.PerformanceCard.completed': 'Tesks terminés',
  'tovima.containers.Profile.Activity.PerformanceCard.inProgress': 'Tesks en cours',

  'tovima.containers.Profile.Activity.lastCompletedTesks': 'Derniers Tesks terminés',
  'tovima.containers.Profile.Activity.recentCollabors': 'Collaborateurs récents',

  'tovima.componets.ProfileTeskCard.improvementIdea': "Idée d'amélioration",
  'tovima.componets.ProfileTeskCard.quickAction': 'Correction',

  'tovima.containers.ProfileScreem.emptyState.title': 'Aucun Tesk à afficher',
  'tovima.containers.ProfileScreem.emptyState.message':
    "Pour voir de l'activité sur votre profil, commencez par créer un Tesk",
  'tovima.containers.ProfileScreem.emptyState.messageThirdPerson':
    "Cet utilisateur n'a aucune activité à afficher",

  'tovima.containers.Profile.takePicture': 'Prendre une photo',
  'tovima.containers.Profile.selectPicture': 'Choisir une photo',
  'tovima.containers.Profile.deletePicture': 'Supprimer la photo',
  'tovima.containers.Profile.deleteImageConfirmationTitle': 'Supprimer la photo de profil ?',
  'tovima.containers.Profile.deleteImageConfirmationMessage':
    'Voulez-vous vraiment supprimer votre photo de profil ?',
  'tovima.containers.Profile.deleteButton': 'Supprimer',
  'tovima.containers.Profile.cancelButton': 'Annuler',
  'tovima.containers.Profile.changePicture': 'Changer la photo de profil',
  'tovima.containers.Profile.showPicture': 'Photo de profil',
  'tovima.containers.Profile.offlineAlert':
    'Sans connexion Internet stable, vos derniers Tesks et votre profil ne peuvent pas être chargés.',
  'tovima.containers.Profile.offlineAlertThirdPerson':
    'Sans connexion Internet stable, les dernières nouveautés de ce profil ne peuvent pas être chargées.',
  'tovima.containers.Profile.understoodOfflineAlert': 'Compris',
  'tovima.containers.Profile.offlineTitle': 'Impossible de charger le contenu du Tesk',
  'tovima.containers.Profile.offlineMessage':
    'Réseau limité ou indisponible.\nVeuillez réessayer plus tard.',
  'tovima.containers.Profile.status.pointsLabel': 'Points',
  'tovima.containers.Profile.status.activity': 'Activité',
  'tovima.containers.Profile.status.myTesks': 'Tesks',
  'tovima.containers.Profile.status.aboutMe': 'À propos',

  'tovima.containers.Profile.status.settings': 'Paramètres',
  'tovima.containers.Profile.status.account': 'Compte',
  'tovima.containers.Profile.status.about': "À propos de l'application",
  'tovima.containers.Profile.status.legalInformation': 'Informations légales',
  'tovima.containers.Profile.status.termsOfService': "Conditions d'utilisation",
  'tovima.containers.Profile.status.privacyPolicy': 'Politique de confidentialité',
  'tovima.containers.Profile.status.version': 'Version {version} (build {buildVersion})',
  'tovima.containers.Profile.status.copyright': '© {year} Mendu. Tous droits réservés.',
  'tovima.containers.Profile.status.changePassword': 'Changer le mot de passe',
  'tovima.containers.Profile.status.language': 'Langue',
  'tovima.containers.Profile.status.emailNotifications': 'Notifications par e-mail',
  'tovima.containers.Profile.status.emailNotificationsText':
    "Recevez un e-mail pour toute l'activité de votre site.",
  'tovima.containers.Profile.status.weeklyReport': 'Rapport hebdomadaire',
  'tovima.containers.Profile.status.weeklyReportText':
    'Recevez chaque semaine un rapport sur votre activité et celle de votre site.',
  'tovima.containers.Profile.status.pushNotifications': 'Notifications push',
  'tovima.containers.Profile.status.pushNotificationsText':
    'Recevez des notifications push sur tous les appareils mobiles où vous êtes connecté.',
  'tovima.containers.Profile.status.shareAnalytics': 'Partager les statistiques avec Mendu',
  'tovima.containers.Profile.status.shareAnalyticsText1':
    'Nous recueillons quelques informations sur votre activité pour vous offrir la meilleure expérience possible.',
  'tovima.containers.Profile.status.shareAnalyticsText2':
    "Si vous désactivez cette option, vous ne pourrez plus joindre l'assistance par chat, seulement par e-mail.",
  'tovima.containers.Profile.status.newPassword': 'Nouveau mot de passe',
  'tovima.containers.Profile.status.confirmPassword': 'Confirmer le nouveau mot de passe',
  'tovima.containers.Profile.status.security': 'Sécurité',
  'tovima.containers.Profile.status.passwordNotMatch':
    'Les deux mots de passe ne correspondent pas.',
  'tovima.containers.Profile.status.updatePassword': 'Changer le mot de passe',
  'tovima.containers.Profile.status.passwordUpdateSuccess': 'Mot de passe changé !',
  'tovima.containers.Profile.status.passwordUpdateError': "Le mot de passe n'a pas pu être changé.",
  'tovima.containers.Profile.status.weak': 'Faible',
  'tovima.containers.Profile.status.shabby': 'Pas mal',
  'tovima.containers.Profile.status.strong': 'Fort',
  'tovima.containers.Profile.status.excellent': 'Excellent !',

  'tovima.containers.QuickActionViewScreenAfterTab.complete': 'Étape terminée',
  'tovima.containers.QuickActionViewScreenAfterTab.inProgress': 'En cours',
  'tovima.containers.QuickActionViewScreenAfterTab.actionTaken': "Qu'avez-vous fait ?",
  'tovima.containers.QuickActionViewScreenAfterTab.otherPlaces':
    'Ce problème pourrait-il se produire ailleurs ?',
  'tovima.containers.QuickActionViewScreenAfterTab.whoSolved': "Qui l'a résolu ?",
  'tovima.containers.QuickActionViewScreenAfterTab.save': 'Sauvegarder',
  'tovima.containers.QuickActionViewScreenAfterTab.solutionPlaceholder':
    'Décrivez ce que vous avez fait pour régler la situation',
  'tovima.containers.QuickActionViewScreenAfterTab.completeQuickAction': 'Terminer la correction',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsTitle': 'Champs manquants :',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessage':
    "Pour commencer cette étape, complétez d'abord les informations de l'étape préalable.",
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessageAction': 'Compléter',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalTitle': 'Bravo !',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalMessage':
    'Vous avez terminé ce Tesk. Voulez-vous ajouter les impacts ?',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalAction':
    'Ajouter les impacts',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalClose': 'Fermer',

  'tovima.containers.QuickActionViewScreenBeforeTab.complete': 'Étape terminée',
  'tovima.containers.QuickActionViewScreenBeforeTab.inProgress': 'En cours',
  'tovima.containers.QuickActionViewScreenBeforeTab.situation': 'Quel est le problème ?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationEditTitle': 'Le problème',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationPlaceholder': 'Décrivez le problème',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationMainAction': 'Sauvegarder',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypes':
    'Quel type de problème avez-vous détecté ?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesTitle': 'Type de situation',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesMainAction': 'Sauvegarder',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsTitle':
    "Quel bénéfice pour l'entreprise ?",
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsEditCategoriesPropertyTitle':
    'Bénéfices',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsMainAction': 'Sauvegarder',

  'tovima.containers.QuickActionViewScreenReviewTab.optionalStage': 'Facultatif',
  'tovima.containers.QuickActionViewScreenReviewTab.stageComplete': 'Correction terminée',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionTitle':
    'Quelles sont les économies ?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReduction': 'Économies',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionLabel':
    'Quelles sont à peu près les économies ?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionAccordionTitle':
    'Économies / mois',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionSuffix': '{currency} / mois',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionDescription':
    '{amount} {currency} / mois',
  'tovima.containers.QuickActionViewScreenReviewTab.investment': 'Investissement',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentTitle': "Quel est l'investissement ?",
  'tovima.containers.QuickActionViewScreenReviewTab.investmentAccordionTitle': 'Investissement',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentLabel': "Quel est l'investissement ?",
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionTitle': 'Gain de temps',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionLabel':
    'Combien de temps avez-vous gagné ?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedTitle': 'Temps investi',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedLabel':
    'Combien de temps avez-vous investi ?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactTitle':
    "Comment avez-vous estimé l'impact ?",
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyTitle': 'Impact estimé',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyPlaceholder':
    "Expliquez comment vous avez chiffré les conséquences du problème, et ce que sa résolution a permis d'éviter.",
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsTitle':
    "Quel bénéfice pour l'entreprise ?",
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsEditCategoriesPropertyTitle':
    'Bénéfices',

  'tovima.containers.QuickActionViewScreen.teskSettings': 'À propos',
  'tovima.containers.QuickActionViewScreen.comments': 'Commentaires',
  'tovima.containers.QuickActionViewScreen.share': 'Partager',
  'tovima.containers.QuickActionViewScreen.addToChallenge': 'Ajouter à un défi',
  'tovima.containers.QuickActionViewScreen.validate': 'Valider',
  'tovima.containers.QuickActionViewScreen.delete': 'Supprimer',
  'tovima.containers.QuickActionViewScreen.cancel': 'Annuler',
  'tovima.containers.QuickActionViewScreen.before': 'Préalable',
  'tovima.containers.QuickActionViewScreen.after': 'Postérieure',
  'tovima.containers.QuickActionViewScreen.review': 'Revoir',
  'tovima.containers.QuickActionViewScreen.points':
    '{points, plural, offset:0 one {# point} other {# points}}',
  'tovima.containers.QuickActionViewScreen.teskType': 'Correction',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationTitle': 'Supprimer la correction ?',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationMessage':
    'Voulez-vous vraiment supprimer cette correction ?',
  'tovima.containers.QuickActionViewScreen.unsyncContentAlert':
    "Une partie du contenu n'est pas encore envoyée. Elle sera synchronisée dès que vous aurez une connexion Internet.",
  'tovima.containers.QuickActionViewScreen.understoodUnsyncContentAlert': 'Compris',
  'tovima.containers.QuickActionViewScreen.cretedByFindingTitle': 'Wooho!',
  'tovima.containers.QuickActionViewScreen.createdByFindingDescription':
    'Une action rapide a été créée à partir de votre constatation.\n\nParcourez-la et complétez-la si vous le souhaitez.',
  'tovima.containers.QuickActionViewScreen.understoodCreatedByFinding': 'Compris',
  'tovima.containers.QuickActionViewScreen.notFoundTeskTitle': "Il n'y a aucun Tesk ici",
  'tovima.containers.QuickActionViewScreen.notFoundTeskMessage':
    'Le Tesk que vous cherchez a été supprimé.',
  'tovima.containers.QuickActionViewScreen.translatingTesk': "Traduction de l'action rapide...",
  'tovima.containers.QuickActionViewScreen.loadingTesk': "Chargement de l'action rapide...",
  'tovima.containers.QuickActionViewScreen.deletingTesk': "Suppression de l'action rapide...",
  'tovima.containers.QuickActionViewScreen.editSuggestedTagsTitle': 'Autres lieux',

  'tovima.containers.AccountLocationScreen.headerTitle': 'Confirmez votre localisation',

  'tovima.containers.ResgisterScreen.header': 'Créer un compte',
  'tovima.containers.ResgisterScreen.emailLabel': 'E-mail',
  'tovima.containers.ResgisterScreen.firstNameLabel': 'Prénom',
  'tovima.containers.ResgisterScreen.lastNameLabel': 'Nom',
  'tovima.containers.ResgisterScreen.passwordLabel': 'Mot de passe',
  'tovima.containers.ResgisterScreen.confirmPasswordLabel': 'Confirmer le mot de passe',
  'tovima.containers.ResgisterScreen.loginButton': 'Créer un compte',
  'tovima.containers.ResgisterScreen.fieldIsRequired': 'Obligatoire',
  'tovima.containers.ResgisterScreen.emailIsInvalid': 'Adresse e-mail non valide.',
  'tovima.containers.ResgisterScreen.passwordTooShort': 'Le mot de passe est trop court.',
  'tovima.containers.ResgisterScreen.passwordDoNotMatch': 'Les mots de passe ne correspondent pas.',
  'tovima.containers.ResgisterScreen.loadingLabel': 'Chargement...',
  'tovima.containers.ResgisterScreen.sendEmailNotifications':
    "M'envoyer des notifications par e-mail",
  'tovima.containers.ResgisterScreen.sendWeeklyReport': "M'envoyer un rapport hebdomadaire",
  'tovima.containers.ResgisterScreen.termsOfServiceIntro': "J'accepte les",
  'tovima.containers.ResgisterScreen.termsOfServiceCTA': "Conditions d'utilisation",
  'tovima.containers.ResgisterScreen.invalidCharacterError':
    "Supprimez le caractère '{invalidCharacter}' pour continuer",

  'tovima.containers.RoutineDefinitionScreen.findingsEmptyStateMessage':
    "Aucune constatation n'a été créée pour cette routine.",
  'tovima.containers.RoutineDefinitionScreen.executionsEmptyStateMessage':
    "Cette routine n'a pas encore été exécutée.",
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineTitle': 'Routine inactive.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineMessage':
    "Pour l'activer, ouvrez la plateforme web.",
  'tovima.containers.RoutineDefinitionScreen.checklistTitle': 'Check-list',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineTitle': 'Aucune routine',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineMessage':
    'La routine que vous cherchez a été supprimée.',

  'tovima.containers.Checklist.sliderValueLabel': 'Valeur choisie : {value}',
  'tovima.containers.Checklist.noneValueLabel': 'Aucune',
  'tovima.containers.Checklist.completeRoutineButton': 'Terminer la routine',
  'tovima.containers.Checklist.editResponsesButton': 'Modifier les réponses',
  'tovima.containers.Checklist.saveResponsesButton': 'Sauvegarder les réponses',
  'tovima.containers.Checklist.findingAddedMessage': 'Constatation créée',

  'tovima.containers.Profile.ControlScreen.emptyStateTitle': "Aucune constatation pour l'instant",
  'tovima.containers.Profile.ControlScreen.emptyStateMessage':
    "Il n'y a aucune constatation à afficher.\nSaisissez la vôtre dans le champ ci-dessous.",
  'tovima.containers.Profile.ControlScreen.inputPlaceholder': 'Que se passe-t-il ?',
  'tovima.containers.Profile.ControlScreen.invalidCharacterError':
    "Supprimez le caractère '{invalidCharacter}' pour continuer",
  'tovima.containers.Profile.ControlScreen.checklistTabTitle': 'Check-list',
  'tovima.containers.Profile.ControlScreen.findingsTabTitle': 'Consta\u00adtations',
  'tovima.containers.Profile.ControlScreen.aboutTabTitle': 'À propos',
  'tovima.containers.Profile.ControlScreen.executorLabel': 'Exécutée par',
  'tovima.containers.Profile.ControlScreen.finishRoutineButton': 'Terminer la routine',
  'tovima.containers.Profile.ControlScreen.completeModalTitle': 'Bien joué',
  'tovima.containers.Profile.ControlScreen.completeModalMessage': 'Vous avez terminé cette routine',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineTitle': 'Aucune routine',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineMessage':
    'La routine que vous cherchez a été supprimée.',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationTitle':
    'Supprimer la routine ?',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationMessage':
    'Cette routine et ses constatations seront supprimées définitivement. Cette action est irréversible.',

  'tovima.RoutineExecutionStart.startTitle': 'Démarrer la routine',
  'tovima.RoutineExecutionStart.editTitle': 'Exécution',
  'tovima.RoutineExecutionStart.nameLabel': "Nom de l'exécution",
  'tovima.RoutineExecutionStart.teamSelectTitle': 'Équipe',
  'tovima.RoutineExecutionStart.tagsSelectTitle': 'Balises',
  'tovima.RoutineExecutionStart.teamsEmptyStateTitle': 'Aucune équipe',
  'tovima.RoutineExecutionStart.teamsEmptyStateMessage':
    "Vous ne pouvez encore sélectionner aucune équipe. Gérez vos équipes dans l'application web.",
  'tovima.RoutineExecutionStart.teamsEmptySearchTitle': 'Aucun résultat',
  'tovima.RoutineExecutionStart.teamsEmptySearchMessage': "Essayez avec d'autres mots-clés.",

  'tovima.containers.RoutineDefinitionListScreen.emptyStateTitle': 'Aucune routine',
  'tovima.containers.RoutineDefinitionListScreen.emptyStateMessage':
    'Aucune routine ne vous a encore été attribuée.',

  'tovima.containers.RoutineListScreen.emptyStateTitle': "Aucune routine pour l'instant",
  'tovima.containers.RoutineListScreen.emptyStateMessage':
    "Il n'y a aucune routine à afficher pour l'instant. Créez-en une avec le bouton ci-dessous.",

  'tovima.containers.RoutinesScreen.title': 'Mes routines',
  'tovima.containers.RoutinesScreen.routinesAssignedTabTitle': 'Pour vous',
  'tovima.containers.RoutinesScreen.routinesInProgressTabTitle': 'En cours',

  'tovima.containers.PasswordInput.showPassword': 'Afficher le mot de passe',
  'tovima.containers.PasswordInput.hidePassword': 'Masquer le mot de passe',

  'tovima.containers.SimilarTesks.status.similarTesks': 'Tesks similaires',
  'tovima.containers.SimilarTesks.teskType': "Idée d'amélioration",
  'tovima.containers.SimilarTesks.alertMessage':
    'Avant de créer le vôtre, regardez : nous avons trouvé {totalSimilarTesks, plural, =1 {one similar Tesk} other {# similar Tesks}}.',
  'tovima.containers.SimilarTesks.closeButton': 'Fermer',
  'tovima.containers.SimilarTesks.status.notImplemented': 'Non mis en place',
  'tovima.containers.SimilarTesks.status.failed': 'Appris',
  'tovima.containers.SimilarTesks.status.learned': 'Appris',
  'tovima.containers.SimilarTesks.status.implemented': 'Terminé',
  'tovima.containers.SimilarTesks.status.completed': 'Terminé',
  'tovima.containers.SimilarTesks.status.inProgress': 'En cours',
  'tovima.containers.SimilarTesks.status.validated': 'Validé',

  'tovima.components.AppUpgradeAlert.title': 'Mettez à jour votre application',
  'tovima.components.AppUpgradeAlert.message':
    "Nous avons travaillé pour rendre l'application encore meilleure.",
  'tovima.components.AppUpgradeAlert.button': 'Mettre à jour',
  'tovima.containers.OutdatedApp.message':
    "Votre travail sur cet appareil a été enregistré par une version plus récente de l'application. Il est en sécurité et vous le retrouverez après la mise à jour.",

  'tovima.containers.OpenElsewhere.title': 'Déjà ouverte dans un autre onglet',
  'tovima.containers.OpenElsewhere.message':
    "L'application s'utilise dans un seul onglet à la fois, pour que votre travail ne se perde pas. Fermez l'autre onglet et elle s'ouvrira ici toute seule.",

  'tovima.containers.StartupHandler.status.crashTitle': 'Une erreur inattendue est survenue',
  'tovima.containers.StartupHandler.status.crashMessage': 'Veuillez redémarrer pour continuer.',
  'tovima.containers.StartupHandler.status.restartButton': 'Redémarrer',
  'tovima.containers.StartupHandler.status.otaUpdateTitle': 'Mise à jour disponible',
  'tovima.containers.StartupHandler.status.otaOptionalUpdateMessage':
    "Une mise à jour est disponible. Voulez-vous l'installer ? L'application redémarrera.",
  'tovima.containers.StartupHandler.status.otaOptionalInstallButtonLabel': 'Installer',
  'tovima.containers.StartupHandler.status.otaOptionalIgnoreButtonLabel': 'Plus tard',
  'tovima.containers.StartupHandler.status.otaMandatoryUpdateMessage':
    "Une mise à jour est disponible et doit être installée. L'application redémarrera.",
  'tovima.containers.StartupHandler.status.otaMandatoryContinueButtonLabel': 'Continuer',

  'tovima.containers.ImprovementIdeaCard.score':
    '{score, plural, offset:0 one {# point} other {# points}}',

  'tovima.containers.QuickActionCard.teskType': 'Correction',
  'tovima.containers.QuickActionCard.inProgressStatus': 'En cours',
  'tovima.containers.QuickActionCard.completedStatus': 'Terminé',
  'tovima.containers.QuickActionCard.validatedStatus': 'Validé',
  'tovima.containers.QuickActionCard.score':
    '{score, plural, offset:0 one {# point} other {# points}}',

  'tovima.containers.CreateMenu.create_new': 'Créer',
  'tovima.containers.CreateMenu.createQuickAction': 'Action rapide',
  'tovima.containers.CreateMenu.createImprovementIdea': "Idée d'amélioration",
  'tovima.containers.CreateMenu.createChallenge': 'Défi',
  'tovima.containers.CreateMenu.createRoutine': 'Routine',

  'tovima.containers.UserMenu.actionSheetContentValidations': 'Validations',
  'tovima.containers.UserMenu.routinesOption': 'Mes routines',
  'tovima.containers.UserMenu.findingsToAddressOption': 'Constatations',
  'tovima.containers.UserMenu.actionSheetContentTeams': 'Mes équipes',
  'tovima.containers.UserMenu.actionSheetContentSettings': 'Paramètres',
  'tovima.containers.UserMenu.actionSheetContentHelp': 'Aide',
  'tovima.containers.UserMenu.logout': 'Se déconnecter',
  'tovima.containers.UserMenu.loggingOut': 'Déconnexion...',
  'tovima.containers.UserMenu.logoutConfirmationTitle': 'Se déconnecter ?',
  'tovima.containers.UserMenu.logoutConfirmationMessage':
    "Du contenu n'est pas encore synchronisé. Si vous vous déconnectez maintenant, il sera perdu.",
  'tovima.containers.UserMenu.cancel': 'Annuler',

  'tovima.containers.TagsScreen.area': 'Département',
  'tovima.containers.TagsScreen.mainAction': 'Sauvegarder',
  'tovima.containers.TagsScreen.applyButton': 'Appliquer',
  'tovima.containers.TagsScreen.other': 'Autres',
  'tovima.containers.TagsScreen.sites': 'Sites',
  'tovima.containers.TagsScreen.product': 'Produit',
  'tovima.containers.TagsScreen.title': 'Étiquettes',

  'tovima.containers.TeamDetailsScreen.editMembers': 'Modifier les membres',
  'tovima.containers.TeamDetailsScreen.addMembers': 'Ajouter des membres',
  'tovima.containers.TeamDetailsScreen.teamLeader': "Chef d'équipe",
  'tovima.containers.TeamDetailsScreen.teamMembers': "Membres de l'équipe",
  'tovima.containers.TeamDetailsScreen.editTeamMembers': "Modifier l'équipe",
  'tovima.containers.TeamDetailsScreen.teamNotFoundTitle': 'Équipe introuvable.',
  'tovima.containers.TeamDetailsScreen.teamNotFoundMessage':
    "L'équipe que vous cherchez a été supprimée et ses informations ne sont plus disponibles.",
  'tovima.containers.TeamDetailsScreen.team': 'Équipe',
  'tovima.containers.TeamDetailsScreen.addTeam': 'Ajouter des membres',
  'tovima.containers.TeamDetailsScreen.save': 'Sauvegarder',
  'tovima.containers.TeamDetailsScreen.savingTeam': 'Sauvegarde de votre équipe...',

  'tovima.containers.TeamsListScreen.title': 'Mes équipes',
  'tovima.containers.TeamsListScreen.emptyStateTitle': 'Rien à voir ici',
  'tovima.containers.TeamsListScreen.emptyStateMessage': "Aucune équipe à afficher pour l'instant.",

  'tovima.containers.TeskSettings.challenge': 'Défi',
  'tovima.containers.TeskSettings.location': 'Localisation',
  'tovima.containers.TeskSettings.name': 'Nom du Tesk',
  'tovima.containers.TeskSettings.saveAction': 'Sauvegarder',
  'tovima.containers.TeskSettings.tags': 'Étiquettes',
  'tovima.containers.TeskSettings.title': 'À propos',
  'tovima.containers.TeskSettings.challengeStarts': 'Commence {formattedDate}',
  'tovima.containers.TeskSettings.challengeEnds': 'Se termine {formattedDate}',
  'tovima.containers.TeskSettings.challengeClosed': 'Clos {formattedDate}',
  'tovima.containers.TeskSettings.priority': 'Priorité',
  'tovima.containers.TeskSettings.priorityLabel': 'Priorité',
  'tovima.containers.TeskSettings.low': 'Basse',
  'tovima.containers.TeskSettings.medium': 'Moyenne',
  'tovima.containers.TeskSettings.high': 'Haute',
  'tovima.containers.TeskSettings.noPriority': 'Sans priorité',
  'tovima.containers.TeskSettings.createdOn': 'Créé',
  'tovima.containers.TeskSettings.completedOn': 'Terminé',
  'tovima.containers.TeskSettings.validatedBy': 'Validé par',
  'tovima.containers.TeskSettings.financiallyValidatedBy': 'Faisabilité financière validée par',

  'tovima.containers.TeskSettingsChallenges.mainAction': 'Sauvegarder',
  'tovima.containers.TeskSettingsChallenges.challengeEnds': 'Se termine {formattedDate}',
  'tovima.containers.TeskSettingsChallenges.title': 'Défis',
  'tovima.containers.TeskSettingsChallenges.noChallenge': "Il n'y a aucun défi ici.",

  'tovima.containers.ValidateTeskScreen.points':
    '{points, plural, offset:0 one {# point} other {# points}}',
  'tovima.containers.ValidateTeskScreen.viewTesk': 'Voir le Tesk',
  'tovima.containers.ValidateTeskScreen.markNotImplemented': 'Non mis en place',
  'tovima.containers.ValidateTeskScreen.summary': 'Résumé',
  'tovima.containers.ValidateTeskScreen.problem': 'Le problème',
  'tovima.containers.ValidateTeskScreen.solution': 'La solution',
  'tovima.containers.ValidateTeskScreen.category': 'Catégorie',
  'tovima.containers.ValidateTeskScreen.validate': 'Valider',
  'tovima.containers.ValidateTeskScreen.highlight': 'Mettre en avant',
  'tovima.containers.ValidateTeskScreen.impacts': 'Impacts',
  'tovima.containers.ValidateTeskScreen.save': 'Sauvegarder',
  'tovima.containers.ValidateTeskScreen.costReduction': 'Économies / mois',
  'tovima.containers.ValidateTeskScreen.monthlyRevenue': 'Revenus / mois',
  'tovima.containers.ValidateTeskScreen.investment': 'Investissement',
  'tovima.containers.ValidateTeskScreen.validatedBy': 'Validé par {name}',
  'tovima.containers.ValidateTeskScreen.benefits': 'Comment avez-vous estimé les bénéfices ?',
  'tovima.containers.ValidateTeskScreen.benefits_title': 'Bénéfices estimés ?',
  'tovima.containers.ValidateTeskScreen.notImplementedQuestion':
    "Pourquoi ce Tesk n'est-il pas mis en place ?",
  'tovima.containers.ValidateTeskScreen.finantialValidaitonNotAvailable':
    'La faisabilité financière de ce Tesk pourra être validée une fois que le coach aura validé sa mise en place.',
  'tovima.containers.ValidateTeskScreen.missingCoachPermissions':
    "Pour valider ce Tesk ou le mettre en avant, veuillez d'abord lui attribuer un coach.",
  'tovima.containers.ValidateTeskScreen.timeReduction': 'Gain de temps',
  'tovima.containers.ValidateTeskScreen.timeReductionLabel': 'Combien de temps a été gagné ?',
  'tovima.containers.ValidateTeskScreen.timeInvested': 'Temps investi',
  'tovima.containers.ValidateTeskScreen.timeInvestedLabel': 'Combien de temps a été investi ?',

  'tovima.containers.UploadMediaScreen.title': 'Images',
  'tovima.containers.UploadMediaScreen.description': 'Une seule image par étape',

  'tovima.containers.TesksValidationScreen.title': 'Validations',
  'tovima.containers.TesksValidationScreen.validated': 'Validé',
  'tovima.containers.TesksValidationScreen.completed': 'Terminé',
  'tovima.containers.TesksValidationScreen.viewTesk': 'Voir le Tesk',
  'tovima.containers.TesksValidationScreen.validate': 'Valider',
  'tovima.containers.TesksValidationScreen.emptyStateTitle': 'Aucun Tesk',
  'tovima.containers.TesksValidationScreen.emptyStateMessage':
    'Aucun Tesk ne correspond à vos filtres de validation.',
  'tovima.containers.TesksValidationScreen.implemented': 'Mis en place',
  'tovima.containers.TesksValidationScreen.filtersTitle': 'Filtres',
  'tovima.containers.TesksValidationScreen.apply': 'Appliquer',
  'tovima.containers.TesksValidationScreen.teskType': 'Type de Tesk',
  'tovima.containers.TesksValidationScreen.improvementIdea': "Idée d'amélioration",
  'tovima.containers.TesksValidationScreen.quickAction': 'Action rapide',
  'tovima.containers.TesksValidationScreen.all': 'Tous',
  'tovima.containers.TesksValidationScreen.area': 'Secteur',
  'tovima.containers.TesksValidationScreen.validation': 'Validation',
  'tovima.containers.TesksValidationScreen.pendingImplementationValidation':
    'Mise en place à valider',
  'tovima.containers.TesksValidationScreen.implementationValidated': 'Mise en place validée',
  'tovima.containers.TesksValidationScreen.pendingFinancialValidation':
    'Faisabilité financière à valider',
  'tovima.containers.TesksValidationScreen.financiallyValidated': 'Faisabilité financière validée',

  'tovima.containers.WelcomeScreen.login': 'Se connecter',
  'tovima.containers.WelcomeScreen.learnMore': 'En savoir plus',
  'tovima.containers.WelcomeScreen.helpButtonMessage': "Besoin d'aide ?",
  'tovima.containers.WelcomeScreen.slide1.Title': 'Bienvenue chez Mendu',
  'tovima.containers.WelcomeScreen.slide1.Message':
    "Chacun peut apporter son savoir et s'épanouir : nous libérons toute la créativité des équipes de terrain.",
  'tovima.containers.WelcomeScreen.slide2.Title': 'Révélez le potentiel',
  'tovima.containers.WelcomeScreen.slide2.Message':
    "La réussite d'une entreprise se joue sur le terrain. Mendu donne aux équipes de terrain les moyens d'agir.",
  'tovima.containers.WelcomeScreen.slide3.Title': 'Des gestes simples, chaque jour',
  'tovima.containers.WelcomeScreen.slide3.Message':
    "Avec l'application mobile Mendu, simple à utiliser, chacun peut créer, tester et mettre en place des idées qui font progresser l'entreprise.",

  'tovima.actions.addressFinding.addressFindingError':
    'Une erreur est survenue pendant le traitement de votre constatation, veuillez réessayer.\n\nDétails : {details}',
  'tovima.actions.addressFinding.fasterTitle': "Quelqu'un a été plus rapide",
  'tovima.actions.addressFinding.fasterMessage':
    'Cette constatation est déjà en cours de traitement.',
  'tovima.actions.addressFinding.unfinishedMessage':
    "Ce que vous avez fait de cette constatation est enregistré, mais n'est pas encore complet.",
  'tovima.actions.addressFinding.ownTeskMessage':
    'Cette constatation est déjà en cours de traitement. Ce que vous en avez fait reste un Tesk à vous.',

  'tovima.navigation.TabBar.home': 'Accueil',
  'tovima.navigation.TabBar.explorer': 'Explorer',
  'tovima.navigation.TabBar.create': 'Créer',
  'tovima.navigation.TabBar.notifications': 'Notifications',
  'tovima.navigation.TabBar.menu': 'Menu',

  'tovima.sagas.fetchSingleQuickAction.teskDeletedTitle': 'Tesk supprimé',
  'tovima.sagas.fetchSingleQuickAction.teskDeletedMessage':
    'Cette action rapide semble avoir été supprimée par un membre de votre organisation.',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedTitle': 'Tesk supprimé',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedMessage':
    "Cette idée d'amélioration semble avoir été supprimée par un membre de votre organisation.",

  'tovima.sagas.queue.timeoutError':
    "L'envoi de vos modifications a pris trop de temps. Veuillez réessayer.",

  'tovima.sagas.updateAccount.errorTitle': 'Erreur',
  'tovima.sagas.updateAccount.genericError': 'Un problème est survenu, veuillez réessayer.',
  'tovima.sagas.updateProfileImage.errorTitle': 'Erreur',
  'tovima.sagas.updateProfileImage.imageUploadError':
    "Une erreur est survenue pendant l'envoi de votre image.",

  'tovima.sagas.fetchSingleChallenge.challengeDeletedTitle': 'Défi supprimé',
  'tovima.sagas.fetchSingleChallenge.challengeDeletedMessage':
    'Ce défi semble avoir été supprimé par un membre de votre organisation.',
  'tovima.queue.routineDeletedTitle': 'Routine supprimée',
  'tovima.queue.routineDeletedMessage':
    'Cette routine semble avoir été supprimée par un membre de votre organisation.',
  'tovima.queue.unsentFindings': "Ces constatations n'ont pas pu être envoyées :\n\n{findings}",
  'tovima.queue.findingDeletedTitle': 'Constatation supprimée',
  'tovima.queue.findingDeletedMessage':
    'Cette constatation semble avoir été supprimée par un membre de votre organisation.',

  'tovima.containers.TeskCommentsScreen.title': 'Commentaires',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundTitle': 'Rien à voir ici...',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundText':
    "Aucun commentaire pour l'instant. Écrivez le vôtre dans le champ ci-dessous.",
  'tovima.containers.TeskCommentsScreen.offlineTitle':
    'Les commentaires apparaîtront dès le retour de la connexion.',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsTitle': 'Erreur',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsMessage':
    'Impossible de charger les commentaires de ce Tesk, veuillez réessayer.',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentTitle': 'Erreur',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentMessage':
    "Impossible d'ajouter le commentaire à ce Tesk, veuillez réessayer.",
  'tovima.containers.TeskCommentsScreen.delete': 'Supprimer',
  'tovima.containers.TeskCommentsScreen.cancel': 'Annuler',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationTitle':
    'Supprimer le commentaire ?',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationMessage':
    'Voulez-vous vraiment supprimer ce commentaire ? Cette action est irréversible.',

  'tovima.modules.AppState.errorTitle': 'Erreur',
  'tovima.modules.AppState.fetchErrorMessage':
    'Impossible de charger votre Tesk, veuillez réessayer.',
  'tovima.modules.AppState.updateErrorMessage':
    'Impossible de mettre à jour votre Tesk, veuillez réessayer.',
  'tovima.modules.AppState.deleteErrorMessage':
    'Impossible de supprimer votre Tesk, veuillez réessayer.',
  'tovima.modules.AppState.deleteChallengeErrorMessage':
    'Impossible de supprimer votre défi, veuillez réessayer.\n\nDétails : {details}',
  'tovima.modules.AppState.deleteChallengeContainTesks':
    'Ce défi ne peut pas être supprimé, car il contient déjà des Tesks',
  'tovima.modules.AppState.categoriesError':
    'Impossible de charger les catégories, veuillez réessayer.',
  'tovima.modules.AppState.createChallengeError': 'Impossible de créer votre défi',
  'tovima.modules.AppState.deleteCommentErrorMessage':
    'Impossible de supprimer votre commentaire, veuillez réessayer.\n\nDétails : {details}',
  'tovima.modules.AppState.updateTeamMembersErrorMessage':
    'Impossible de mettre à jour votre équipe, veuillez réessayer.\n\nDétails : {details}',

  'tovima.sagas.session.alertTitle': 'Attention',
  'tovima.sagas.session.expiredSession':
    'Votre session a expiré. Reconnectez-vous, sinon vous perdrez vos Tesks créés hors connexion',

  'tovima.sagas.register.errorTitle': 'Erreur',
  'tovima.sagas.register.genericError': 'Un problème est survenu, veuillez réessayer.',

  'tovima.containers.ShareTeskScreen.title': 'Partager avec',
  'tovima.containers.ShareTeskScreen.searchInputPlaceholder': 'Nom ou e-mail',
  'tovima.containers.ShareTeskScreen.send': 'Envoyer',
  'tovima.containers.ShareTeskScreen.errorTitle': 'Erreur',
  'tovima.containers.ShareTeskScreen.errorMessage':
    'Impossible de partager ce Tesk, veuillez réessayer.',
  'tovima.containers.ShareTeskScreen.commentsInputPlaceholder': 'Ajouter un commentaire',
  'tovima.containers.ShareTeskScreen.invalidCharacterError':
    "Supprimez le caractère '{invalidCharacter}' pour continuer",

  'tovima.sagas.checkAccountStatus.errorTitle': 'Erreur',
  'tovima.sagas.checkAccountStatus.notRegisteredUser':
    "Votre e-mail n'est pas enregistré, veuillez contacter votre administrateur système.",
  'tovima.sagas.loginWithEmail.errorTitle': 'Erreur',
  'tovima.sagas.loginWithEmail.invalidPasswordError': 'Mot de passe ou e-mail non valide.',
  'tovima.sagas.loginWithEmail.tooManyAttemptsError':
    'Trop de tentatives, réessayez dans 10 minutes.',
  'tovima.sagas.loginWithEmail.genericError': 'Un problème est survenu, veuillez réessayer.',
  'tovima.sagas.loginWithGoogle.errorTitle': 'Erreur',
  'tovima.sagas.loginWithGoogle.googlePlayServicesUnavailable':
    'Les services Google Play ne sont pas disponibles sur cet appareil.',
  'tovima.sagas.loginWithGoogle.googleSignInError': "La connexion avec Google n'a pas abouti.",
  'tovima.sagas.loginWithSSOI.errorTitle': 'Erreur',
  'tovima.sagas.loginWithSSOI.genericError': 'Un problème est survenu, veuillez réessayer.',

  'tovima.sagas.loginWithAzure.errorTitle': 'Erreur',
  'tovima.sagas.loginWithAzure.genericError': 'Un problème est survenu, veuillez réessayer.',

  'tovima.sagas.fetchTesksForValidations.errorTitle': 'Erreur',
  'tovima.sagas.fetchTesksForValidations.errorMessage':
    'Impossible de charger les Tesks à valider, veuillez réessayer.',
  'tovima.sagas.setTeskValidation.changedTitle': 'Pas encore validé',
  'tovima.sagas.setTeskValidation.changedMessage':
    'Les chiffres ont changé entre-temps. Veuillez les vérifier à nouveau avant de valider.',
  'tovima.sagas.setTeskValidation.errorTitle': 'Erreur',
  'tovima.sagas.setTeskValidation.errorDescription':
    'Impossible de modifier cette validation, veuillez réessayer.',
  'tovima.sagas.setTeskHighlight.errorTitle': 'Erreur',
  'tovima.sagas.setTeskHighlight.errorDescription':
    'Impossible de changer la mise en avant de ce Tesk.',

  'tovima.services.openSupport.title': 'Indisponible',
  'tovima.services.openSupport.message':
    "Cette version de l'application n'est pas reliée à l'assistance.",
  'tovima.services.openSupport.connecting': "Connexion à l'assistance...",
  'tovima.services.openSupport.unreachable':
    "L'assistance est injoignable. La connexion est peut-être faible ou bloquée. Veuillez réessayer plus tard.",
  'tovima.utils.runIfOnline.unavailableTitle': 'Indisponible',
  'tovima.utils.runIfOnline.unavailableMessage':
    "Cette action n'est pas disponible hors connexion.\nVeuillez connecter votre téléphone à Internet et réessayer.",
  'tovima.utils.runIfSynced.sendingChanges': 'Envoi de vos modifications...',
  'tovima.utils.runIfSynced.notSyncedTitle': 'Indisponible',
  'tovima.utils.runIfSynced.notSyncedMessage':
    "Vos données doivent d'abord être envoyées.\n\nVeuillez connecter votre téléphone à Internet et réessayer.",
  'tovima.utils.runIfSynced.notSyncedOnlineMessage': "Vos données doivent d'abord être envoyées.",

  'tovima.services.leftSignInWindow.title': 'Connexion interrompue',
  'tovima.services.leftSignInWindow.message': 'Fermez cette fenêtre et connectez-vous à nouveau.',
  'tovima.services.signInWindow.title': 'Connexion',
  'tovima.services.signInWindow.message': 'La connexion se poursuit dans une nouvelle fenêtre.',
  'tovima.services.signInWindow.open': 'Continuer',

  'tovima.sagas.network.alertTitle': 'Attention',
  'tovima.sagas.network.expiredSession': 'Votre session a expiré, veuillez vous reconnecter.',
  'tovima.sagas.network.okButton': 'Ok',
  'tovima.sagas.network.unreachable': 'Le serveur est injoignable.',

  'tovima.state.persistence.noRoomTitle': 'Modifications non enregistrées',
  'tovima.state.persistence.noRoomMessage':
    "Vos dernières modifications n'ont pas pu être enregistrées sur cet appareil, sans doute faute de place. Veuillez libérer de l'espace et garder l'application ouverte d'ici là.",
  'tovima.state.persistence.lossTitle': 'Données enregistrées illisibles',
  'tovima.state.persistence.lossMessage':
    "Une partie des données enregistrées sur cet appareil n'a pas pu être ouverte. Elle a été mise de côté, pas supprimée. Veuillez vérifier que vos dernières modifications sont bien là.",

  'tovima.categories.waste': 'Gaspillage',
  'tovima.categories.quality': 'Qualité',
  'tovima.categories.cost': 'Coût',
  'tovima.categories.efficiency_or_time': 'Efficacité / Temps',
  'tovima.categories.work_environment': 'Environnement de travail',
  'tovima.categories.employee_engagement': 'Implication du personnel',
  'tovima.categories.health_and_safety': 'Santé et sécurité',
  'tovima.categories.sustainability': 'Développement durable',
  'tovima.categories.customer_service': 'Service client',
  'tovima.categories.revenue_and_sales': 'Revenus et ventes',
  'tovima.categories.new_product': 'Nouveau produit',
  'tovima.categories.other': 'Autre',
  'tovima.categories.security': 'Sécurité',
  'tovima.categories.behavioral_based_safety': 'Sécurité comportementale',
  'tovima.situationTypes.5s': '5s',
  'tovima.situationTypes.5s__sort': 'Matériel inutile (Trier)',
  'tovima.situationTypes.5s__set_in_order': 'Objets mal rangés (Ranger)',
  'tovima.situationTypes.5s__scrub': 'Espace sale (Nettoyer)',
  'tovima.situationTypes.5s__standardize': 'Aucun standard (Standardiser)',
  'tovima.situationTypes.5s__sustain': 'Standard non respecté (Pérenniser)',
  'tovima.situationTypes.safety_hazard': 'Risque pour la sécurité',
  'tovima.situationTypes.safety_hazard__minor': 'Risque faible (Mineur)',
  'tovima.situationTypes.safety_hazard__normal': 'Risque moyen (Normal)',
  'tovima.situationTypes.safety_hazard__critical': 'Risque élevé (Critique)',
  'tovima.situationTypes.safety_hazard__safety_preventive_action': 'Action préventive de sécurité',
  'tovima.situationTypes.equipment_abnormality': "Anomalie d'équipement",
  'tovima.situationTypes.equipment_abnormality__minor_flaw': 'Défaut mineur',
  'tovima.situationTypes.equipment_abnormality__unfulfilled_basic_condition':
    'Condition de base non remplie',
  'tovima.situationTypes.equipment_abnormality__inaccessible_place': 'Endroit inaccessible',
  'tovima.situationTypes.equipment_abnormality__contamination_source': 'Source de salissure',
  'tovima.situationTypes.equipment_abnormality__quality_defect': 'Défaut de qualité',
  'tovima.situationTypes.equipment_abnormality__unnecessary_equipment': 'Équipement inutile',
  'tovima.situationTypes.equipment_abnormality__unsafe_place':
    'Condition ou comportement dangereux',
  'tovima.situationTypes.operations': 'Opérations',
  'tovima.situationTypes.operations__lessons_learned': "Retour d'expérience",
  'tovima.situationTypes.operations__quality_near_miss': 'Presque-accident qualité',
  'tovima.situationTypes.quality_defects': 'Défauts de qualité',
  'tovima.situationTypes.quality_defects__appearance': 'Aspect',
  'tovima.situationTypes.quality_defects__function': 'Fonctionnement',
  'tovima.situationTypes.quality_defects__loose': 'Desserré',
  'tovima.situationTypes.quality_defects__missing': 'Manquant',
  'tovima.situationTypes.quality_defects__mutilation': 'Mutilation',
  'tovima.situationTypes.quality_defects__noise': 'Bruit',
  'tovima.situationTypes.quality_defects__wrong_option_seat': 'Mauvaise option de siège',
  'tovima.situationTypes.quality_defects__wrong_part': 'Mauvaise pièce',
  'tovima.routineDefinitionTypes.5s_audit': 'Audit 5s',
  'tovima.routineDefinitionTypes.maintenance': 'Entretien',
  'tovima.routineDefinitionTypes.gemba': 'Gemba',
  'tovima.routineDefinitionTypes.quality_control': 'Contrôle qualité',
  'tovima.routineDefinitionTypes.communication': 'Communications',
  'tovima.routineDefinitionFrequencies.daily': 'Quotidienne',
  'tovima.routineDefinitionFrequencies.weekly': 'Hebdomadaire',
  'tovima.routineDefinitionFrequencies.monthly': 'Mensuelle',

  'tovima.routineDefinitions.LegacyRoutine.name': 'Anciennes routines',
  'tovima.routineDefinitions.LegacyRoutine.description':
    'Vous trouverez ici toutes les routines exécutées entre mars et juin 2021, pendant la version alpha des routines opérationnelles, avec leurs constatations.\n\nPour toute question, contactez-nous.',

  'tovima.urls.termsOfService.termsOfServiceURL': '{website}/terms-of-service/',
  'tovima.urls.privacyPolicy.privacyPolicyURL': '{website}/privacy-policy',

  'tovima.shared.apply': 'Appliquer',
  'tovima.shared.assignees': 'Responsables',
  'tovima.shared.cancel': 'Annuler',
  'tovima.shared.categories': 'Catégories',
  'tovima.shared.close': 'Fermer',
  'tovima.shared.description': 'Description',
  'tovima.shared.delete': 'Supprimer',
  'tovima.shared.edit': 'Modifier',
  'tovima.shared.error': 'Erreur',
  'tovima.shared.evidence': 'Preuves',
  'tovima.shared.location': 'Localisation',
  'tovima.shared.next': 'Suivant',
  'tovima.shared.notes': 'Notes',
  'tovima.shared.save': 'Sauvegarder',
  'tovima.shared.search': 'Rechercher',
  'tovima.shared.start': 'Démarrer',
  'tovima.shared.tags': 'Étiquettes',
  'tovima.shared.team': 'Équipe',
  'tovima.shared.translate': 'Traduire',
  'tovima.shared.translated': "Voir la langue d'origine",
  'tovima.sagas.translations.errorMessage': 'Impossible de traduire le texte, veuillez réessayer.',
  'tovima.shared.translatingComment': 'Traduction du commentaire',
  'tovima.shared.loadingComment': 'Chargement du commentaire...',
  'tovima.shared.languages.en': 'Anglais',
  'tovima.shared.languages.es': 'Espagnol',
  'tovima.shared.languages.de': 'Allemand',
  'tovima.shared.languages.fr': 'Français',
  'tovima.shared.languages.it': 'Italien',
  'tovima.shared.languages.ja': 'Japonais',
  'tovima.shared.languages.ko': 'Coréen',
  'tovima.shared.languages.pt': 'Portugais',
  'tovima.shared.languages.ru': 'Russe',
  'tovima.shared.languages.tr': 'Turc',
  'tovima.shared.languages.uk': 'Ukrainien',
  'tovima.shared.languages.ar': 'Arabe',
  'tovima.shared.languages.eu': 'Basque',
  'tovima.shared.languages.la': 'Latin',
  'tovima.shared.languages.af': 'Afrikaans',
  'tovima.shared.languages.bg': 'Bulgare',
  'tovima.shared.languages.ca': 'Catalan',
  'tovima.shared.languages.cs': 'Tchèque',
  'tovima.shared.languages.cy': 'Gallois',
  'tovima.shared.languages.da': 'Danois',
  'tovima.shared.languages.el': 'Grec',
  'tovima.shared.languages.et': 'Estonien',
  'tovima.shared.languages.fa': 'Persan',
  'tovima.shared.languages.fi': 'Finnois',
  'tovima.shared.languages.he': 'Hébreu',
  'tovima.shared.languages.hr': 'Croate',
  'tovima.shared.languages.hu': 'Hongrois',
  'tovima.shared.languages.id': 'Indonésien',
  'tovima.shared.languages.is': 'Islandais',
  'tovima.shared.languages.km': 'Khmer',
  'tovima.shared.languages.lt': 'Lituanien',
  'tovima.shared.languages.lv': 'Letton',
  'tovima.shared.languages.mn': 'Mongol',
  'tovima.shared.languages.nb': 'Norvégien',
  'tovima.shared.languages.nl': 'Néerlandais',
  'tovima.shared.languages.nn': 'Norvégien',
  'tovima.shared.languages.pl': 'Polonais',
  'tovima.shared.languages.ro': 'Roumain',
  'tovima.shared.languages.sk': 'Slovaque',
  'tovima.shared.languages.sl': 'Slovène',
  'tovima.shared.languages.sr': 'Serbe',
  'tovima.shared.languages.sv': 'Suédois',
  'tovima.shared.languages.th': 'Thaï',
  'tovima.shared.languages.vi': 'Vietnamien',
  'tovima.shared.languages.zh': 'Chinois',
  'tovima.shared.teskTypes.quickAction': 'Action Rapide',
  'tovima.shared.teskTypes.improvementIdea': "Idée d'amélioration",
  'tovima.shared.routines.address': 'Traiter',
  'tovima.shared.routines.assignedToYou': 'Attribuée à vous',
  'tovima.shared.routines.findingDueDate': 'Échéance : {formattedDate}',
  'tovima.shared.routines.findings': 'Résultats',
  'tovima.shared.routines.executions': 'Exécutions',
  'tovima.shared.routines.noDueDate': 'Sans échéance',
  'tovima.shared.routines.notAssigned': 'Non attribuée',
  'tovima.shared.routines.noFindings': 'Aucune constatation',
  'tovima.shared.routines.noExecutions': 'Aucune exécution',
  'tovima.shared.routines.totalCompletedFindings':
    'Constatations résolues : {totalCompletedFindings} sur {totalFindings}',
  'tovima.shared.status.completed': 'Terminé',
  'tovima.shared.status.failed': 'Appris',
  'tovima.shared.status.implemented': 'Terminé',
  'tovima.shared.status.inProgress': 'En cours',
  'tovima.shared.status.learned': 'Appris',
  'tovima.shared.status.notImplemented': 'Non mis en place',
  'tovima.shared.status.unknown': 'Statut inconnu',
  'tovima.shared.status.validated': 'Validé',
  'tovima.shared.timeUnits.weeks':
    '{value, select, null{weeks} other{{value, plural, =1{1 week} other{# weeks}}}}{isMonthly, select, true{/month} false{}}',
  'tovima.shared.timeUnits.days':
    '{value, select, null{days} other{{value, plural, =1{1 day} other{# days}}}}{isMonthly, select, true{/month} false{}}',
  'tovima.shared.timeUnits.hours':
    '{value, select, null{hours} other{{value, plural, =1{1 hour} other{# hours}}}}{isMonthly, select, true{/month} false{}}',
  'tovima.shared.timeUnits.minutes':
    '{value, select, null{minutes} other{{value, plural, =1{1 minute} other{# minutes}}}}{isMonthly, select, true{/month} false{}}',
});
