/*
 * Supplies the app's Italian interface texts as one flat table from message id to text, passed
 * through messageCatalog and exported as the default. The texts are data in ICU message syntax:
 * names in braces are filled with values when a text is shown, and plural or select blocks choose
 * a wording by value. An id has to be spelled exactly as in the other catalogs, because
 * formatTranslationMessages in the translations index looks up the English filler under the very
 * same id. That function searches for gaps only among the ids a catalog lists, so an id dropped
 * from a catalog gets no English there.
 */
import { messageCatalog } from 'app/utils/messages';

export default messageCatalog({
  'tovima.components.Chip.remove': 'Rimuovi {value}',

  'tovima.components.CommentCoposer.invalidCharacterError':
    "Rimuovi il carattere '{invalidCharacter}' per continuare",
  'tovima.components.CommentCoposer.addCommentTextInputPlaceholder':
    'Aggiungi un commento. Per citare un collega scrivi "@" e scegli il suo nome.',
  'tovima.components.CommentCoposer.missingAccountOption': 'Non trovi qualcuno? Scopri di più',
  'tovima.containers.ChallengeCommentsList.notAvailableOffline':
    'Non puoi scrivere commenti mentre sei offline.',

  'tovima.components.ComposerBar.send': 'Invia',

  'tovima.components.DatePicker.doneLabel': 'Fatto',

  'tovima.components.DueDatePicker.clear': 'Togli la scadenza',
  'tovima.components.DueDatePicker.dueDate': 'Scadenza',
  'tovima.components.DueDatePicker.expirationTime': 'Ora di scadenza',

  'tovima.components.EditTeskStepProperty.invalidCharacterError':
    "Rimuovi il carattere '{invalidCharacter}' per continuare",
  'tovima.components.EditTeskStepProperty.matMatches': '+9',
  'tovima.components.EditTeskStepProperty.addImage': 'Aggiungi foto',
  'tovima.components.EditTeskStepProperty.similarItems':
    "{totalMatches, plural, one {Un'idea di miglioramento simile} other {# idee di miglioramento simili}}",

  'tovima.components.FindingAddressAlert.quickActionMessage':
    "Quando segnerai questo risultato come risolto creeremo un'azione rapida, così non perdi quello che hai scoperto.",
  'tovima.components.FindingAddressAlert.improvementIdeaMessage':
    "Per gestire questo risultato creeremo un'idea di miglioramento e ti guideremo passo per passo.",

  'tovima.components.FindingItem.noDueDate': 'Nessuna scadenza',
  'tovima.components.FindingItem.findingDueDate': 'Scadenza: {formattedDate}',
  'tovima.components.FindingItem.notAssigned': 'Non assegnato',
  'tovima.components.FindingItem.assignedToYou': 'Assegnato a te',

  'tovima.components.Header.back': 'Indietro',
  'tovima.components.Header.filters': 'Filtri',
  'tovima.components.Header.options': 'Opzioni',
  'tovima.components.Header.refresh': 'Aggiorna',

  'tovima.containers.TezkViewScreen.owner': 'Proprietario',
  'tovima.containers.TezkViewScreen.coach': 'Allenatore',
  'tovima.containers.TezkViewScreen.collaborator': 'Collaboratore',
  'tovima.containers.TezkViewScreen.addTeam': 'Aggiungi squadra',
  'tovima.components.ItemHeader.menu': 'Menu',

  'tovima.components.MediaStrip.add': 'Aggiungi foto',
  'tovima.components.MediaStrip.photo': 'Foto {number}',

  'tovima.components.NotFoundComponent.title': "Non c'è niente da mostrare",
  'tovima.components.NotFoundComponent.content': 'Il contenuto che cerchi è stato eliminato',

  'tovima.components.PhotoEditor.done': 'Fatto',
  'tovima.components.PhotoEditor.freeShape': 'Libero',
  'tovima.components.PhotoEditor.mirror': 'Specchia',
  'tovima.components.PhotoEditor.reset': 'Ripristina',
  'tovima.components.PhotoEditor.turn': 'Ruota',
  'tovima.components.PhotoEditor.draw': 'Disegna',
  'tovima.components.PhotoEditor.undo': 'Annulla modifica',
  'tovima.components.PhotoEditor.red': 'Rosso',
  'tovima.components.PhotoEditor.yellow': 'Giallo',
  'tovima.components.PhotoEditor.blue': 'Blu',
  'tovima.components.PhotoEditor.white': 'Bianco',
  'tovima.components.PhotoEditor.black': 'Nero',

  'tovima.components.Picker.doneLabel': 'Fatto',
  'tovima.components.Picker.placeholder': "Scegli un'opzione...",

  'tovima.components.RefreshButton.refresh': 'Aggiorna',

  'tovima.components.RoutineItem.creationDateLabel': 'Iniziata: {humanizedDate}',
  'tovima.components.RoutineItem.completionDateLabel': 'Completata: {humanizedDate}',
  'tovima.components.RoutineItem.noTypeLabel': 'Nessun tipo',

  'tovima.components.SearchBar.clear': 'Svuota la ricerca',
  'tovima.components.SearchBar.filters': 'Filtri',

  'tovima.containers.SyncStatusBadge.errorTitle': 'Qualcosa è andato storto',
  'tovima.containers.SyncStatusBadge.errorMessage':
    'Si è verificato un errore durante la sincronizzazione.\n\nDettagli: {details}',
  'tovima.containers.SyncStatusBadge.goesOnMessage': "L'app continua a provarci da sola.",
  'tovima.containers.SyncStatusBadge.retryButton': 'Riprova',
  'tovima.containers.SyncStatusBadge.cancelButton': 'Annullare',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationTitle': 'Contenuto offline',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationMessage':
    "Questo contenuto è salvato sul tuo dispositivo perché non c'è connessione a Internet.\n\nAppena la connessione sarà stabile verrà caricato e potrai condividerlo con la tua squadra.",

  'tovima.containers.TeamListScreen.TeamListItem.members':
    '{number, plural, one {one member} other {# members}}',
  'tovima.containers.TeamListScreen.TeamListItem.leader': 'Caposquadra',

  'tovima.components.TeskFeedCard.like': 'Mi piace, {total}',
  'tovima.components.TeskFeedCard.comments': 'Commenti, {total}',
  'tovima.components.TeskFeedCard.share': 'Condividi, {total}',

  'tovima.components.NotLoaded.title': 'Impossibile caricare il contenuto',
  'tovima.components.NotLoaded.offline': 'Connetti il telefono a Internet e riprova.',
  'tovima.components.NotLoaded.retry': 'Riprova',
  'tovima.components.TeskOfflineState.title': 'Impossibile caricare il contenuto',
  'tovima.components.TeskOfflineState.message':
    'Connessione di rete limitata o assente.\nRiprova più tardi.',

  'tovima.components.TranslatedContentIndicator.translatedTitle': 'Lingua originale: {language}',

  'tovima.components.commentCard.translateComment': 'Traduci commento',
  'tovima.components.commentCard.seeOriginal': 'Vedi originale ({lang})',
  'tovima.components.commentCard.replyButton': 'Rispondi',

  'tovima.hocs.withDiscardChangesConfirmation.discardChanges': 'Ignora le modifiche',
  'tovima.hocs.withDiscardChangesConfirmation.discardMessage':
    "Le tue ultime modifiche andranno perse. L'azione non si può annullare.",
  'tovima.hocs.withDiscardChangesConfirmation.saveChangesOptions': 'Salva e chiudi',

  'tovima.hocs.withImagePicking.errorTitle': 'Impossibile elaborare la foto',
  'tovima.hocs.withImagePicking.errorMessage': 'Riprova.',
  'tovima.hocs.withImagePicking.errorPickingImageTitle':
    'Errore nella scelta della foto dalla galleria',
  'tovima.hocs.withImagePicking.errorPickingImageMessage': 'Messaggio: {errorMessage}',
  'tovima.hocs.withImagePicking.deleteConfirmationTitle': 'Cancellare la foto?',
  'tovima.hocs.withImagePicking.deleteConfirmationMessage': 'Vuoi davvero cancellare questa foto?',
  'tovima.hocs.withImagePicking.deleteButton': 'Cancellare',
  'tovima.hocs.withImagePicking.cancelButton': 'Annullare',

  'tovima.hocs.withImagesManagement.errorTitle': 'Impossibile elaborare la foto',
  'tovima.hocs.withImagesManagement.errorMessage': 'Riprova.',
  'tovima.hocs.withImagesManagement.errorPickingImageTitle':
    'Errore nella scelta della foto dalla galleria',
  'tovima.hocs.withImagesManagement.errorPickingImageMessage': 'Dettagli: {errorMessage}',
  'tovima.hocs.withImagesManagement.errorImageSizeMessage':
    "La foto scelta supera i {maxImageSize} MB.\nProva con un'altra.",
  'tovima.hocs.withImagesManagement.deleteConfirmationTitle': 'Cancellare la foto?',
  'tovima.hocs.withImagesManagement.deleteConfirmationMessage':
    'Vuoi davvero cancellare questa foto?',
  'tovima.hocs.withImagesManagement.deleteButton': 'Cancellare',
  'tovima.hocs.withImagesManagement.cancelButton': 'Annullare',
  'tovima.hocs.withImagesManagement.takePhoto': 'Scatta foto',
  'tovima.hocs.withImagesManagement.selectFromGallery': 'Scegli dalla galleria',

  'tovima.containers.AccountLocation.businessUnitLabel': 'Unità Affari',
  'tovima.containers.AccountLocation.countryLabel': 'Nazione',
  'tovima.containers.AccountLocation.siteLabel': 'Stabilimento',
  'tovima.containers.AccountLocation.continueButton': 'Continuare',

  'tovima.containers.AccountSelector.noResults': 'Nessun utente trovato',
  'tovima.containers.AccountSelector.searchTermNoResult':
    'Nessun risultato per "{searchInputText}".',
  'tovima.containers.AccountSelector.inactiveUsersMessage':
    'hai scelto almeno un utente che non ha ancora attivato il suo account Mendu. Invitalo a iscriversi.',
  'tovima.containers.AccountSelector.inactiveUsersTitle': 'Utenti inattivi: ',
  'tovima.containers.AccountSelector.inactiveUsersActionClose': 'Chiudere',
  'tovima.containers.AccountSelector.teamBannnerMessage':
    'Ecco i membri della squadra "{teamName}". Se cerchi qualcun altro, usa la barra di ricerca qui sopra.',

  'tovima.containers.AddTeskTeam.coach': 'allenatore',
  'tovima.containers.AddTeskTeam.collaborator': 'Collaboratore',
  'tovima.containers.AddTeskTeam.title': 'Squadra',
  'tovima.containers.AddTeskTeam.mainAction': 'Salva',
  'tovima.containers.AddTeskTeam.searchInputPlaceholder': 'Nome o e-mail',
  'tovima.containers.AddTeskTeam.coachLoadBalance':
    'Coaching {currentLoad} {maxLoad, plural, =0 {tesks} one {of # tesk} other {of # tesks}}',
  'tovima.containers.AddTeskTeam.collaboratorLimitMessage':
    'Puoi aggiungere al massimo 5 collaboratori',
  'tovima.containers.AddTeskTeam.noResults': 'Nessun utente trovato',
  'tovima.containers.AddTeskTeam.searchTermNoResult': 'Nessun risultato per "{searchTerm}".',
  'tovima.containers.AddTeskTeam.inactiveUsersMessage':
    'hai scelto almeno un utente che non ha ancora attivato il suo account Mendu. Invitalo a iscriversi.',
  'tovima.containers.AddTeskTeam.inactiveUsersTitle': 'Utenti inattivi: ',
  'tovima.containers.AddTeskTeam.inactiveUsersActionClose': 'Chiudere',
  'tovima.containers.AddTeskTeam.showingTeamMembersMessage':
    "Ora l'elenco mostra prima i membri della tua squadra. Per aggiungere qualcun altro, cerca il suo nome nella barra di ricerca.",
  'tovima.containers.AddTeskTeam.showingTeamMembersActionClose': 'Va bene',

  'tovima.containers.Camera.errorTakingPhotoTitle': 'Errore durante lo scatto della foto',
  'tovima.containers.Camera.tryAgainMessage': 'Riprova.',
  'tovima.containers.Camera.errorPermissionTitle':
    'Ci serve il tuo permesso per scattare e salvare foto',
  'tovima.containers.Camera.flash':
    'Flash: {flashMode, select, on {acceso} off {spento} other {automatico}}',
  'tovima.containers.Camera.switchCamera': 'Cambia fotocamera',

  'tovima.containers.ChallengeFormScreen.createTitle': 'Creare una nuova sfida',
  'tovima.containers.ChallengeFormScreen.create': 'Creare',
  'tovima.containers.ChallengeFormScreen.editTitle': 'Modifica sfida',
  'tovima.containers.ChallengeFormScreen.edit': 'Aggiorna',
  'tovima.containers.ChallengeFormScreen.save': 'Salva',
  'tovima.containers.ChallengeFormScreen.attributes': 'Attributi',
  'tovima.containers.ChallengeFormScreen.tags': 'Tag',
  'tovima.containers.ChallengeFormScreen.challengeName': 'Nome *',
  'tovima.containers.ChallengeFormScreen.category': 'Categoria',
  'tovima.containers.ChallengeFormScreen.objective': 'Obiettivo',
  'tovima.containers.ChallengeFormScreen.kpi': 'KPI',
  'tovima.containers.ChallengeFormScreen.startDate': 'Data di inizio',
  'tovima.containers.ChallengeFormScreen.finishDate': 'Data di fine *',
  'tovima.containers.ChallengeFormScreen.description': 'Descrizione',
  'tovima.containers.ChallengeFormScreen.addRewards': 'Aggiungi premi',
  'tovima.containers.ChallengeFormScreen.rewards': 'Premi',
  'tovima.containers.ChallengeFormScreen.attributesCounter':
    '{attributeName}{ attributesCount, plural,\n      one {}\n      other {, and {attributesCountMinusOne} more}\n    }',
  'tovima.containers.ChallengeFormScreen.creatingChallenge': 'Creazione della sfida in corso',
  'tovima.containers.ChallengeFormScreen.updatingChallenge': 'Aggiornamento della sfida in corso',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesText1':
    "Non c'è ancora nessun obiettivo. Puoi aggiungerne uno nelle impostazioni dell'organizzazione, nell'app web.",
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesLabelText': 'Obiettivo',
  'tovima.containers.ChallengeFormScreen.invalidCharacterError':
    "Rimuovi il carattere '{invalidCharacter}' per continuare",

  'tovima.containers.ChallengeSettingsLocation.applyButton': 'Applicare',

  'tovima.containers.ChallengeSettingsTags.applyButton': 'Applicare',

  'tovima.containers.ChallengeCommentsList.noCommentsFoundTitle': 'Questa sfida non ha commenti',

  'tovima.containers.ChallengeInfo.status.active': 'Attiva',
  'tovima.containers.ChallengeInfo.status.startsSoon': 'Inizia a breve',
  'tovima.containers.ChallengeInfo.status.closed': 'Chiusa',
  'tovima.containers.ChallengeInfo.startDate': 'Data di inizio',
  'tovima.containers.ChallengeInfo.finishDate': 'Data di fine',
  'tovima.containers.ChallengeInfo.description': 'Descrizione',
  'tovima.containers.ChallengeInfo.owner': 'Proprietario',
  'tovima.containers.ChallengeInfo.kpi': 'KPI',
  'tovima.containers.ChallengeInfo.category': 'Categoria',
  'tovima.containers.ChallengeInfo.objective': 'Obiettivo',
  'tovima.containers.ChallengeInfo.location': 'Sede',
  'tovima.containers.ChallengeInfo.tags': 'Tag',
  'tovima.containers.ChallengeInfo.rewards': 'Premi',

  'tovima.containers.ChallengesTeskList.emptyStateTitle': 'Questa sfida non ha Tesks',

  'tovima.containers.ChallengeViewScreen.edit': 'Modifica',
  'tovima.containers.ChallengeViewScreen.tesks': 'tesks',
  'tovima.containers.ChallengeViewScreen.comments': 'Commenti',
  'tovima.containers.ChallengeViewScreen.info': 'Dettagli',
  'tovima.containers.ChallengeViewScreen.delete': 'Cancellare',
  'tovima.containers.ChallengeViewScreen.cancel': 'Annullare',
  'tovima.containers.ChallengeViewScreen.addNewTesk': 'Aggiungi un nuovo Tesk',
  'tovima.containers.ChallengeViewScreen.isDeleting': 'Cancellazione della sfida in corso',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationTitle': 'Cancellare la sfida?',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationMessage':
    'Vuoi davvero cancellare questa sfida?',
  'tovima.containers.ChallengeViewScreen.noChallenge': 'Sfida non trovata',
  'tovima.containers.ChallengeViewScreen.challengeHasBeenRemoved':
    'La sfida che cerchi è stata eliminata.',

  'tovima.containers.ConfirmAccountLocationScreen.headerTitle':
    'Conferma la tua sede per continuare con Mendu',
  'tovima.containers.ConfirmAccountLocationScreen.logout': 'Esci',

  'tovima.containers.ConnectivityIndicator.offlineTitle': 'Offline',

  'tovima.containers.CreateImprovementIdeaScreen.title': "Creare un'idea",
  'tovima.containers.CreateImprovementIdeaScreen.createButton': 'Creare',
  'tovima.containers.CreateImprovementIdeaScreen.placeholder': 'Titolo della tua idea',

  'tovima.containers.CreateQuickAction.title': "Creare un'azione rapida",
  'tovima.containers.CreateQuickAction.createButton': 'Creare',
  'tovima.containers.CreateTesk.titleMissing': 'Manca il titolo.',
  'tovima.containers.CreateQuickAction.placeholder': 'Titolo della tua azione rapida',

  'tovima.components.InputFinancial.status.monthlyLabel': '/ mese',

  'tovima.containers.ProfileLocationsScreen.applyButton': 'Applicare',

  'tovima.Profile.EditPersonalInformation.title': 'Informazioni personali',
  'tovima.Profile.EditPersonalInformation.save': 'Salva',
  'tovima.Profile.EditPersonalInformation.firstNameLabel': 'Nome',
  'tovima.Profile.EditPersonalInformation.firstNamePlaceholder': 'Robin',
  'tovima.Profile.EditPersonalInformation.lastNameLabel': 'Cognome',
  'tovima.Profile.EditPersonalInformation.lastNamePlaceholder': 'Rossi',
  'tovima.Profile.EditPersonalInformation.nicknameLabel': 'Soprannome',
  'tovima.Profile.EditPersonalInformation.nicknamePlaceholder': 'Rob',
  'tovima.Profile.EditPersonalInformation.emailLabel': 'E-mail',
  'tovima.Profile.EditPersonalInformation.jobPositionLabel': 'Mansione',
  'tovima.Profile.EditPersonalInformation.jobPositionPlaceholder': 'Responsabile montaggio',
  'tovima.Profile.EditPersonalInformation.employeIdLabel': 'Matricola',
  'tovima.Profile.EditPersonalInformation.employeeIdPlaceholder': '153682',
  'tovima.Profile.EditPersonalInformation.locationLabel': 'Sede',
  'tovima.Profile.EditPersonalInformation.tagsLabel': 'Tag',
  'tovima.Profile.EditPersonalInformation.requiredField': 'Questo campo è obbligatorio.',
  'tovima.Profile.EditPersonalInformation.invalidCharacterError':
    "Rimuovi il carattere '{invalidCharacter}' per continuare",

  'tovima.containers.ProfileTags.applyButton': 'Applicare',

  'tovima.containers.Profile.EditSkills.editSkills': 'Modifica competenze',
  'tovima.containers.Profile.EditSkills.save': 'Salva',
  'tovima.containers.Profile.EditSkills.addANewSkill': 'Aggiungi una competenza',
  'tovima.containers.Profile.EditSkills.addButton': 'Aggiungi',
  'tovima.containers.Profile.EditSkills.skillAlreadyExists': 'Competenza già presente',
  'tovima.containers.Profile.EditSkills.invalidCharacterError':
    "Rimuovi il carattere '{invalidCharacter}' per continuare",

  'tovima.components.EditTextProperty.invalidCharacterError':
    "Rimuovi il carattere '{invalidCharacter}' per continuare",

  'tovima.containers.TeskCard.challengeStarts': 'Inizia {formattedDate}',
  'tovima.containers.TeskCard.challengeEnds': 'Termina {formattedDate}',
  'tovima.containers.TeskCard.challengeClosed': 'Chiusa {formattedDate}',
  'tovima.containers.TeskCard.tesk': '{tesksQty, plural, one {# tesk} other {# tesks}}',

  'tovima.containers.ExplorerScreen.tesksTabTitle': 'tesks',
  'tovima.containers.ExplorerScreen.challengesTabTitle': 'Le sfide',
  'tovima.containers.ExplorerScreen.usersTabTitle': 'Utenti',

  'tovima.containers.ExplorerScreen.ListEmptyState.title': "Non c'è ancora niente da mostrare",
  'tovima.containers.ExplorerScreen.ListEmptyState.message':
    'Inizia creando un Tesk o partecipando a una sfida',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchTitle': 'Nessuna corrispondenza',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchMessage':
    'Prova a cercare con altre parole',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineTitle': 'Nessuna corrispondenza',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineMessage':
    'Nessuna corrispondenza nei dati salvati sul telefono.\nConnettiti a Internet e riprova.',

  'tovima.containers.FilterTeskScreen.filtersTabTitle': 'Filtri',
  'tovima.containers.FilterTeskScreen.groupsTabTitle': 'Gruppi',
  'tovima.containers.FilterTeskScreen.header.apply': 'Applicare',

  'tovima.containers.FilterTeskScreen.GroupRow.details': 'Dettagli di {title}',

  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateTitle': "Qui non c'è niente...",
  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateText': 'Non ci sono gruppi da mostrare',
  'tovima.containers.FilterTeskScreen.GroupsTab.alreadySelectedFilter':
    "Se scegli un gruppo, il filtro precedente viene tolto e l'elenco dei Tesks si aggiorna.",

  'tovima.containers.FilterTeskScreen.WarningBanner.close': 'Chiudere',

  'tovima.containers.FilterTeskScreen.FiltersTab.group': 'Gruppo',
  'tovima.containers.FilterTeskScreen.FiltersTab.myTeams': 'Le mie squadre',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType': 'Tipo di Tesk',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.improvementIdea': 'Idea di miglioramento',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.quickAction': 'Azione rapida',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.all': 'Tutti',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition': 'Stato',
  'tovima.containers.FilterTeskScreen.FiltersTab.category': 'Categoria',
  'tovima.containers.FilterTeskScreen.FiltersTab.myrole': 'Il mio ruolo',
  'tovima.containers.FilterTeskScreen.FiltersTab.area': 'Reparto',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.inprogress': 'In corso',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.readytoimplement': 'Non implementato',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.learned': 'Imparato',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.completed': 'Completato',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.mytesks': 'Proprietario',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.coaching': 'Allenatore',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.collaborate': 'Collaboratore',
  'tovima.containers.FilterTeskScreen.FiltersTab.alreadySelectedGroup':
    "Se scegli un filtro, il gruppo precedente viene tolto e l'elenco dei Tesks si aggiorna.",

  'tovima.containers.FindingScreen.AddressFindingScreen.whatDidYouDo': 'Che cosa hai fatto?',
  'tovima.containers.FindingScreen.AddressFindingScreen.addressFinding': 'Gestisci risultato',
  'tovima.containers.FindingScreen.AddressFindingScreen.markAsResolved': 'Segna come risolto',
  'tovima.containers.FindingScreen.AddressFindingScreen.syncPending':
    'Per segnare questo risultato come risolto bisogna prima sincronizzarlo.',
  'tovima.containers.FindingScreen.AddressFindingScreen.creatingTesk':
    'Creazione del Tesk in corso...',
  'tovima.containers.FindingScreen.AddressFindingScreen.invalidCharacterError':
    "Rimuovi il carattere '{invalidCharacter}' per continuare",

  'tovima.containers.FindingAssigneesScreen.accountsLimitMessage':
    'Puoi aggiungere al massimo {limit} incaricati',

  'tovima.containers.FindingScreen.EditFindingScreen.editFinding': 'Modifica risultato',
  'tovima.containers.FindingScreen.EditFindingScreen.situation': 'Nome del risultato',
  'tovima.containers.FindingScreen.EditFindingScreen.selectOption': 'Scegli gli incaricati',
  'tovima.containers.FindingScreen.EditFindingScreen.resolutionFlow': 'Come gestirlo',
  'tovima.containers.FindingScreen.EditFindingScreen.invalidCharacterError':
    "Rimuovi il carattere '{invalidCharacter}' per continuare",
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundTitle':
    'Questo risultato è stato aggiornato',
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundMessage':
    'Il risultato che cerchi è stato sincronizzato e i suoi dati non sono più disponibili qui.',

  'tovima.containers.FindingScreen.OfflineAlert.alertDescription':
    'Oh no, la connessione è caduta.\nAlcune funzioni potrebbero non essere disponibili offline.',
  'tovima.containers.FindingScreen.OfflineAlert.learnMore': 'Scopri di più',

  'tovima.containers.FindingScreen.deleteFindingConfirmationTitle': 'Cancellare il risultato?',
  'tovima.containers.FindingScreen.deleteFindingConfirmationMessage':
    "Questo elemento verrà cancellato subito. L'azione non si può annullare.",
  'tovima.containers.FindingScreen.completedAlertText':
    "Questo risultato è già stato risolto. Tocca qui per vedere com'è andata.",
  'tovima.containers.FindingScreen.inProgressAlertText':
    'Questo risultato è in via di risoluzione. Tocca qui per vedere a che punto è.',
  'tovima.containers.FindingScreen.findingNotFoundTitle': 'Questo risultato è stato aggiornato',
  'tovima.containers.FindingScreen.findingNotFoundMessage':
    'Il risultato che cerchi è stato sincronizzato e i suoi dati non sono più disponibili qui.',
  'tovima.containers.FindingScreen.creatingTesk': 'Creazione del Tesk in corso...',

  'tovima.containers.FindingsToAddress.title': 'Risultati da gestire',
  'tovima.containers.FindingsToAddress.emptyStateTitle': 'Tutto fatto!',
  'tovima.containers.FindingsToAddress.emptyStateMessage':
    'Non ci sono più risultati da gestire.\nBuona giornata!',

  'tovima.containers.ForgotPasswordScreen.emailOrUsernameTextInputLabel': 'E-mail / nome utente',
  'tovima.containers.ForgotPasswordScreen.headerTitle': 'Password dimenticata',
  'tovima.containers.ForgotPasswordScreen.instructionsMessage':
    "Non ricordi la password? Ti mandiamo un'e-mail con le istruzioni per reimpostarla.",
  'tovima.containers.ForgotPasswordScreen.recoverPasswordButtonTitle': 'Recupera password',
  'tovima.containers.ForgotPasswordScreen.fieldIsRequired': 'Obbligatorio',
  'tovima.containers.ForgotPasswordScreen.emailIsInvalid': 'Indirizzo e-mail non valido.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordErrorModalTitle':
    'Errore nel recupero della password.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalTitle': 'Fatto!',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalMessage':
    "Ti abbiamo mandato un'e-mail con le istruzioni per recuperare la password.",
  'tovima.containers.ForgotPasswordScreen.recoverPasswordDismissModalAction': 'Chiudere',
  'tovima.containers.ForgotPasswordScreen.The_account_is_not_a_valid_account':
    'Questa e-mail non corrisponde a un account valido.',

  'tovima.sagas.checkAccountStatus.genericError': 'Qualcosa è andato storto, riprova.',

  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.businessUnits': 'Unità Affari',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.countries': 'Nazione',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.sites': 'Stabilimento',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.areas': 'Reparto',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.products': 'Prodotto',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.others': 'Altro',

  'tovima.containers.HelpScreen.help_title': 'Aiuto',
  'tovima.containers.HelpScreen.help_message':
    'Se hai un problema o ti serve aiuto, scrivici in chat o consulta il centro assistenza con le domande e i problemi più frequenti.',
  'tovima.containers.HelpScreen.helpCenterMessage':
    'Se hai un problema, consulta il centro assistenza con le domande e i problemi più frequenti.',
  'tovima.containers.HelpScreen.help_center': 'Centro assistenza',
  'tovima.containers.HelpScreen.chat': "Chat con l'assistenza",

  'tovima.containers.TermsOfServiceAlert.termsOfService': 'Termini di servizio',
  'tovima.containers.TermsOfServiceAlert.message': 'Ci siamo quasi! Per iniziare accetta:',
  'tovima.containers.TermsOfServiceAlert.ourTermsOfService': 'I nostri termini di servizio',
  'tovima.containers.TermsOfServiceAlert.ourPrivacyPolicy': 'La nostra informativa sulla privacy',
  'tovima.containers.TermsOfServiceAlert.yourOrganizationTerms':
    'I termini di servizio della tua organizzazione',
  'tovima.containers.TermsOfServiceAlert.acceptButton': 'Accetta',
  'tovima.containers.TermsOfServiceAlert.logOutButton': 'Esci',

  'tovima.containers.MainScreen.routineCardTitle': 'Routine',
  'tovima.containers.MainScreen.routineCardMessage':
    'Pronti, partenza, via! Inizia una routine e scopri che cosa migliorare.',
  'tovima.containers.MainScreen.routineCardAction': 'Vai alle routine',
  'tovima.containers.MainScreen.improvementIdea': 'Idea di miglioramento',
  'tovima.containers.MainScreen.quickAction': 'Azione rapida',
  'tovima.containers.MainScreen.challenge': 'Sfida',
  'tovima.containers.MainScreen.quickActionEmptyState':
    "Guardati intorno: c'è qualcosa fuori posto? Un rischio per la sicurezza? Risolviamolo!",
  'tovima.containers.MainScreen.improvementIdeaEmptyState':
    "Sai come rendere il tuo lavoro più facile o migliore? L'1% di miglioramento comincia qui!",
  'tovima.containers.MainScreen.challengeEmptyState':
    'Sempre lo stesso problema? Invita la tua squadra a risolverlo insieme!',
  'tovima.containers.MainScreen.validateIdeas': 'Convalidare le idee',
  'tovima.containers.MainScreen.validateIdeasDescription':
    'Ehi! Guarda se hai idee da convalidare.',
  'tovima.containers.MainScreen.goToValidations': 'Vai alle convalide',
  'tovima.containers.MainScreen.create': 'Creare',
  'tovima.containers.MainScreen.activeChallenges': 'Sfide attive',
  'tovima.containers.MainScreen.ideasInProgress': 'Tesks in corso',
  'tovima.containers.MainScreen.myTeamsInProgressTesks': 'Tesks in corso delle mie squadre',
  'tovima.containers.MainScreen.offlineTesks': 'Tesks offline',
  'tovima.containers.MainScreen.findingsToAddress': 'Risultati da gestire',
  'tovima.containers.MainScreen.seeAll': 'Vedi tutto',
  'tovima.containers.MainScreen.ends': 'termina',
  'tovima.containers.MainScreen.hello': 'Ciao, {name}!',
  'tovima.containers.MainScreen.welcomeBack': 'Che bello rivederti!',
  'tovima.containers.MainScreen.headerSubtitle':
    'Le tue azioni creano cultura: che cosa farai oggi?',
  'tovima.containers.MainScreen.goToProfile': 'Vai al profilo',
  'tovima.containers.MainScreen.addPicture': 'Aggiungi la tua foto',
  'tovima.containers.MainScreen.lastUpdate': 'Aggiornato',
  'tovima.containers.MainScreen.offlineAlert':
    'Oh no, la connessione è caduta. Alcune funzioni potrebbero non essere disponibili offline.',
  'tovima.containers.MainScreen.offlineLearnMore': 'Scopri di più',

  'tovima.components.ImageGallery.title': 'Foto',
  'tovima.components.ImageGallery.error': 'Si è verificato un errore nel caricamento della foto.',

  'tovima.containers.AdjustTeskScreen.in_progress': 'In corso',
  'tovima.containers.AdjustTeskScreen.complete': 'Fase completata',
  'tovima.containers.AdjustTeskScreen.solution_question': 'Qual è la soluzione?',
  'tovima.containers.AdjustTeskScreen.solution_question_placeholder':
    'Che cosa cambierà nello standard, nel processo, nella check-list, nel progetto ecc. perché la soluzione duri nel tempo?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationLabel':
    'Che cosa ti serve per implementarla?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationPlaceholder':
    'Scrivi perché questa soluzione non è stata implementata.',
  'tovima.containers.AdjustTeskScreen.save_action': 'Salva',
  'tovima.containers.AdjustTeskScreen.missing_fields_validation':
    'Campi mancanti: per continuare con questa fase compila i campi incompleti della fase precedente.',
  'tovima.containers.AdjustTeskScreen.missingFieldsActionValidation': 'Controlla',
  'tovima.containers.AdjustTeskScreen.suggestTitle': 'Suggerisci questo Tesk altrove',
  'tovima.containers.AdjustTeskScreen.tagsScreenTitle': 'Suggerisci il Tesk altrove',
  'tovima.containers.AdjustTeskScreen.completeTeskLabel': 'Segna questo Tesk come completato',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogTitle': 'Evviva!',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogMessage':
    'Hai completato questo Tesk. Vuoi aggiungere gli impatti?',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogOkButton': 'Vai alla recensione',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogCloseButton': 'Chiudere',

  'tovima.containers.CheckTeskScreen.alertTitle': 'Segnare come imparato?',
  'tovima.containers.CheckTeskScreen.alertMessage':
    'Se segni questo Tesk come imparato, i dati delle fasi successive verranno cancellati. Vuoi procedere?',
  'tovima.containers.CheckTeskScreen.alertProceed': 'Procedi',
  'tovima.containers.CheckTeskScreen.alertCancel': 'Annullare',
  'tovima.containers.CheckTeskScreen.in_progress': 'In corso',
  'tovima.containers.CheckTeskScreen.complete': 'Fase completata',
  'tovima.containers.CheckTeskScreen.experiment_question': "L'esperimento ha funzionato?",
  'tovima.containers.CheckTeskScreen.learn_question': 'Che cosa hai imparato?',
  'tovima.containers.CheckTeskScreen.placeholder':
    'Si impara solo sbagliando. Che cosa faresti di diverso la prossima volta? Che cosa non ti aspettavi?',
  'tovima.containers.CheckTeskScreen.missing_fields':
    'Campi mancanti: per continuare con questa fase compila i campi incompleti della fase precedente.',
  'tovima.containers.CheckTeskScreen.missing_fields_action': 'Controlla',
  'tovima.containers.CheckTeskScreen.finish_action': 'Termina Tesk',
  'tovima.containers.CheckTeskScreen.modal_title': 'Ora ne sai di più',
  'tovima.containers.CheckTeskScreen.modal_message':
    "L'esperimento non ha funzionato, ma oggi abbiamo imparato qualcosa di nuovo. Vuoi creare un nuovo Tesk?",
  'tovima.containers.CheckTeskScreen.button_yes': 'Sì',
  'tovima.containers.CheckTeskScreen.button_no': 'No',
  'tovima.containers.CheckTeskScreen.save': 'Salva',

  'tovima.containers.DoTeskScreen.labelInProgress': 'In corso',
  'tovima.containers.DoTeskScreen.labelComplete': 'Fase completata',
  'tovima.containers.DoTeskScreen.title': 'Che cosa hai fatto?',
  'tovima.containers.DoTeskScreen.missingFieldsMessage':
    'Per iniziare questa fase del Tesk devi aggiungere un allenatore.',
  'tovima.containers.DoTeskScreen.missingFieldsAction': 'Aggiungi allenatore',
  'tovima.containers.DoTeskScreen.missingFieldsActionValidation': 'Controlla',
  'tovima.containers.DoTeskScreen.save': 'Salva',
  'tovima.containers.DoTeskScreen.placeholder':
    'Fai un piccolo esperimento per verificare la tua idea o una sua parte. Riesci a fare un prototipo o una simulazione semplicissima? Provare costa meno che analizzare!',
  'tovima.containers.DoTeskScreen.missing_fields_validation':
    'Campi mancanti: per continuare con questa fase compila i campi incompleti della fase precedente.',

  'tovima.containers.TezkViewScreen.plan.problem': 'Qual è il problema?',
  'tovima.containers.TezkViewScreen.plan.problemPlaceholder':
    'Descrivi in modo chiaro e breve che cosa deve risolvere la squadra. Un problema ben descritto è già mezzo risolto',
  'tovima.containers.TezkViewScreen.plan.idea': "Qual è l'idea?",
  'tovima.containers.TezkViewScreen.plan.ideaPlaceholder':
    'Come puoi ridurre, eliminare o prevenire il problema? Puoi agire sulla causa radice? Quale può essere un buon primo passo?',
  'tovima.containers.TezkViewScreen.plan.result': 'Che cosa vuoi ottenere?',
  'tovima.containers.TezkViewScreen.plan.resultPlaceholder':
    'Che cosa ti aspetti che succeda se realizzi la tua idea? Descrivi il vantaggio o il miglioramento possibile. Riesci a quantificarlo?',
  'tovima.containers.TezkViewScreen.plan.inProgress': 'In corso',
  'tovima.containers.TezkViewScreen.plan.complete': 'Fase completata',
  'tovima.containers.TezkViewScreen.plan.category': 'Scegli le categorie',
  'tovima.containers.TezkViewScreen.plan.categoryScreenTitle': 'Categoria',
  'tovima.containers.TezkViewScreen.plan.next': 'Avanti',
  'tovima.containers.TezkViewScreen.plan.save': 'Salva',

  'tovima.containers.ImprovementIdeaViewScreen.review.optionalStage': 'Facoltativo',
  'tovima.containers.ImprovementIdeaViewScreen.review.stageComplete': 'Fase completata',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetaryDescription':
    '{amount} {currency} / mese',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetarySuffix': '{currency} / mese',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionTitle':
    'Di quanto sono scesi i costi?',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionLabel':
    'Di quanto sono scesi i costi?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCostReductionTitle':
    'Riduzione dei costi',
  'tovima.containers.ImprovementIdeaViewScreen.review.revenueTitle':
    'Di quanto sono saliti i ricavi?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueLabel':
    "Di quanto sono saliti i ricavi, all'incirca?",
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueTitle': 'Ricavi',
  'tovima.containers.ImprovementIdeaViewScreen.review.investmentTitle': 'Quanto è stato investito?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentLabel':
    'Quanto è stato investito?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentTitle': 'Investimento',
  'tovima.containers.ImprovementIdeaViewScreen.review.estimationExplanationTitle':
    'Come hai stimato i benefici?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationPlaceholder':
    'Per esempio, racconta tutte le belle cose che sono successe, o come sarebbe potuta andare ancora meglio.',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationTitle':
    'Benefici stimati',
  'tovima.containers.ImprovementIdeaViewScreen.review.categoriesTitle':
    "Che vantaggio ne ha l'azienda?",
  'tovima.containers.ImprovementIdeaViewScreen.review.editCategoriesTitle': 'Benefici',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionTitle': 'Tempo risparmiato',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionLabel':
    'Quanto tempo hai risparmiato?',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedTitle': 'Tempo investito',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedLabel':
    'Quanto tempo hai investito?',

  'tovima.containers.TezkViewScreen.teskSettings': 'Informazioni',
  'tovima.containers.TezkViewScreen.share': 'Condividi',
  'tovima.containers.TezkViewScreen.addToChallenge': 'Aggiungi a una sfida',
  'tovima.containers.TezkViewScreen.comments': 'Commenti',
  'tovima.containers.TezkViewScreen.notes': 'Note',
  'tovima.containers.TezkViewScreen.validate': 'Convalidare',
  'tovima.containers.TezkViewScreen.delete': 'Cancellare',
  'tovima.containers.TezkViewScreen.plan': '{context, select, pdca {Plan} mendu {Relate}}',
  'tovima.containers.TezkViewScreen.do': '{context, select, pdca {Do} mendu {Experiment}}',
  'tovima.containers.TezkViewScreen.check': '{context, select, pdca {Check} mendu {Verify}}',
  'tovima.containers.TezkViewScreen.adjust': '{context, select, pdca {Adjust} mendu {Expand}}',
  'tovima.containers.TezkViewScreen.review': 'Recensione',
  'tovima.containers.TezkViewScreen.points': '{points, plural, one {# point} other {# points}}',
  'tovima.containers.TezkViewScreen.improvementIdea': 'Idea di miglioramento',
  'tovima.containers.TezkViewScreen.title': 'Cancellare il Tesk?',
  'tovima.containers.TezkViewScreen.message':
    "Vuoi davvero cancellare questo Tesk? L'azione non si può annullare.",
  'tovima.containers.TezkViewScreen.deleteButton': 'Cancellare',
  'tovima.containers.TezkViewScreen.cancelButton': 'Annullare',
  'tovima.containers.TezkViewScreen.deleteError':
    'Si è verificato un problema durante la cancellazione del Tesk.',
  'tovima.containers.TezkViewScreen.unsyncContentAlert':
    'Ci sono contenuti non ancora caricati. Le modifiche verranno sincronizzate appena avrai una connessione a Internet.',
  'tovima.containers.TezkViewScreen.understoodUnsyncContentAlert': 'Ho capito',
  'tovima.containers.TezkViewScreen.notFoundTeskTitle': 'Tesk non trovato',
  'tovima.containers.TezkViewScreen.notFoundTeskMessage': 'Il Tesk che cerchi è stato eliminato.',
  'tovima.containers.TezkViewScreen.teskFromFindingMessage':
    'Cogliamo questa opportunità di miglioramento: capiamo il problema, facciamo un esperimento e impariamo.',
  'tovima.containers.TezkViewScreen.translatingTesk': "Traduzione dell'idea di miglioramento...",
  'tovima.containers.TezkViewScreen.loadingTesk': "Caricamento dell'idea di miglioramento...",

  'tovima.profileScreen.Account.language': 'Lingua',
  'tovima.profileScreen.Account.save': 'Salva',
  'tovima.profileScreen.Account.changingLangMessage': 'Cambio della lingua...',

  'tovima.containers.LocationScreen.businessUnit': 'Unità Affari',
  'tovima.containers.LocationScreen.country': 'nazione',
  'tovima.containers.LocationScreen.mainAction': 'Salva',
  'tovima.containers.LocationScreen.missingFieldsMessage':
    'tutti i campi della sede sono obbligatori. Compila quelli mancanti.',
  'tovima.containers.LocationScreen.missingFieldsTitle': 'Campi mancanti:',
  'tovima.containers.LocationScreen.site': 'Stabilimento',
  'tovima.containers.LocationScreen.title': 'Sede',
  'tovima.containers.LocationScreen.attributesCounter':
    '{attributeName}{ attributesCount, plural,\n      one {}\n      other {, and {attributesCountMinusOne} more}\n    }',
  'tovima.containers.LocationScreen.applyButton': 'Applicare',

  'tovima.containers.LoginScreen.headerTitle': 'Accedi',
  'tovima.containers.LoginScreen.emailOrUsernameTextInputLabel': 'E-mail / nome utente',
  'tovima.containers.LoginScreen.continueButton': 'Continuare',
  'tovima.containers.LoginScreen.loadingLabel': 'Caricamento...',
  'tovima.containers.LoginScreen.fieldIsRequired': 'Questo campo è obbligatorio',
  'tovima.containers.LoginScreen.emailOrUsernameIsInvalid': 'E-mail o nome utente non validi',
  'tovima.containers.LoginScreen.alternativeLoginsLabel': 'oppure continua con',
  'tovima.containers.LoginScreen.continueWithGoogle': 'Google',
  'tovima.containers.LoginScreen.continueWithMicrosoft': 'Microsoft',
  'tovima.containers.LoginScreen.auth0Button': 'Accedi con SSO',
  'tovima.containers.LoginScreen.helpButtonMessage': 'Serve aiuto?',

  'tovima.containers.MediaManagementScreen.title': 'Aggiungi foto',
  'tovima.containers.MediaManagementScreen.description':
    'Puoi aggiungere {maxImages, plural, one {one image} other {up to # images}}.',
  'tovima.containers.MediaManagementScreen.saveButton': 'Salva',

  'tovima.containers.NotesScreen.inputPlaceholder': 'Scrivi qui le tue note',
  'tovima.containers.NotesScreen.invalidCharacterError':
    "Rimuovi il carattere '{invalidCharacter}' per continuare",
  'tovima.containers.NotesScreen.inputPlaceholderReadOnly': 'Non ci sono note da mostrare',

  'tovima.containers.NotificationsScreen.title': 'Notifiche',
  'tovima.containers.NotificationsScreen.noNotifications': 'Ancora nessuna notifica',
  'tovima.containers.NotificationsScreen.stayTuned':
    'Restate sintonizzati! Le notifiche sulla vostra attività appariranno qui',
  'tovima.containers.NotificationsScreen.offlineStateTitle': 'Non disponibile',
  'tovima.containers.NotificationsScreen.offlineStateMessage':
    'In modalità offline non possiamo caricare le notifiche.\nRiprova quando la connessione a Internet è stabile.',

  'tovima.components.OfflineInfo.title': 'Modalità offline',
  'tovima.components.OfflineInfo.message':
    "La connessione a Internet è lenta o assente. Alcune sezioni sono disattivate o hanno funzioni limitate.\n\nPuoi comunque creare Tesks e consultare i contenuti già caricati.\n\nI nuovi contenuti vengono salvati sul tuo dispositivo, con un'icona che segnala che non sono ancora sincronizzati con i nostri server.",

  'tovima.containers.PasswordScreen.headerTitle': 'Accedi',
  'tovima.containers.PasswordScreen.passwordTextInputLabel ': 'La tua password',
  'tovima.containers.PasswordScreen.fieldIsRequired': 'La password è obbligatoria',
  'tovima.containers.PasswordScreen.login': 'Accedi',
  'tovima.containers.PasswordScreen.loading': 'Caricamento...',
  'tovima.containers.PasswordScreen.forgottenPassword': 'Hai dimenticato la password?',
  'tovima.containers.PasswordScreen.resetPassword': 'Reimposta',

  'tovima.components.ProblemSolvingScreen.title':
    'La risoluzione dei problemi non è disponibile sul telefono',
  'tovima.components.ProblemSolvingScreen.content':
    'Per vedere altri dettagli vai alla nostra app web.',

  'tovima.containers.Profile.About.AboutCard.about': 'Informazioni',
  'tovima.containers.Profile.About.AboutCard.location': 'Sede',
  'tovima.containers.Profile.About.AboutCard.tags': 'Tag',

  'tovima.containers.Profile.About.SkillsCard.skills': 'Competenze',
  'tovima.containers.Profile.EmptySkills.title': "Qui non c'è niente...",
  'tovima.containers.Profile.EmptySkills.message':
    'Non ci sono ancora competenze da mostrare.\nAggiungile con il pulsante di modifica',
  'tovima.containers.Profile.EmptySkills.messageThirdPerson':
    'Non ci sono ancora competenze da mostrare.',

  'tovima.containers.Profile.EmptyLatestTesks.title': 'Ancora niente da mostrare',
  'tovima.containers.Profile.EmptyLatestTesks.message':
    'Per vedere attività sul tuo profilo, inizia creando un Tesk.',
  'tovima.containers.Profile.EmptyLatestTesks.messageThirdPerson':
    'Questo utente non ha attività da mostrare.',

  'tovima.containers.Profile.Activity.PerformanceCard.title': 'Traguardi',
  'tovima.containers.Profile.Activity.PerformanceCard.hightlighted': 'Tesks in evidenza',
  'tovima.containers.Profile.Activity.PerformanceCard.completed': 'Tesks completati',
  'tovima.containers.Profile.Activity.PerformanceCard.inProgress': 'Tesks in corso',

  'tovima.containers.Profile.Activity.lastCompletedTesks': 'Ultimi Tesks completati',
  'tovima.containers.Profile.Activity.recentCollabors': 'Collaboratori recenti',

  'tovima.componets.ProfileTeskCard.improvementIdea': 'Idea di miglioramento',
  'tovima.componets.ProfileTeskCard.quickAction': 'Azione rapida',

  'tovima.containers.ProfileScreem.emptyState.title': 'Ancora niente da mostrare',
  'tovima.containers.ProfileScreem.emptyState.message':
    'Per vedere attività sul tuo profilo, inizia creando un Tesk',
  'tovima.containers.ProfileScreem.emptyState.messageThirdPerson':
    'Questo utente non ha attività da mostrare',

  'tovima.containers.Profile.takePicture': 'Scatta foto',
  'tovima.containers.Profile.selectPicture': 'Scegli foto',
  'tovima.containers.Profile.deletePicture': 'Cancellare foto',
  'tovima.containers.Profile.deleteImageConfirmationTitle': 'Cancellare la foto del profilo?',
  'tovima.containers.Profile.deleteImageConfirmationMessage':
    'Vuoi davvero cancellare la foto del profilo?',
  'tovima.containers.Profile.deleteButton': 'Cancellare',
  'tovima.containers.Profile.cancelButton': 'Annullare',
  'tovima.containers.Profile.changePicture': 'Cambia la foto del profilo',
  'tovima.containers.Profile.showPicture': 'Foto del profilo',
  'tovima.containers.Profile.offlineAlert':
    'Senza una connessione a Internet stabile non si possono caricare gli ultimi contenuti del tuo profilo.',
  'tovima.containers.Profile.offlineAlertThirdPerson':
    'Senza una connessione a Internet stabile non si possono caricare gli ultimi contenuti del profilo.',
  'tovima.containers.Profile.understoodOfflineAlert': 'Ho capito',
  'tovima.containers.Profile.offlineTitle': 'Impossibile caricare il contenuto',
  'tovima.containers.Profile.offlineMessage':
    'Connessione di rete limitata o assente.\nRiprova più tardi.',
  'tovima.containers.Profile.status.pointsLabel': 'punti',
  'tovima.containers.Profile.status.activity': 'Attività',
  'tovima.containers.Profile.status.myTesks': 'tesks',
  'tovima.containers.Profile.status.aboutMe': 'Informa\u00adzioni',

  'tovima.containers.Profile.status.settings': 'Impostazioni',
  'tovima.containers.Profile.status.account': 'Account',
  'tovima.containers.Profile.status.about': "Informazioni sull'app",
  'tovima.containers.Profile.status.legalInformation': 'Informazioni legali',
  'tovima.containers.Profile.status.termsOfService': 'Termini di servizio',
  'tovima.containers.Profile.status.privacyPolicy': 'Informativa sulla privacy',
  'tovima.containers.Profile.status.version': 'Versione {version}',
  'tovima.containers.Profile.status.copyright': '© {year} Mendu. Tutti i diritti riservati.',
  'tovima.containers.Profile.status.changePassword': 'Cambia password',
  'tovima.containers.Profile.status.language': 'Lingua',
  'tovima.containers.Profile.status.emailNotifications': 'Notifiche via e-mail',
  'tovima.containers.Profile.status.emailNotificationsText':
    'Ricevi via e-mail le notifiche su tutte le attività del tuo stabilimento.',
  'tovima.containers.Profile.status.weeklyReport': 'Rapporto settimanale',
  'tovima.containers.Profile.status.weeklyReportText':
    'Ricevi ogni settimana un rapporto sulla tua attività e su quella del tuo stabilimento.',
  'tovima.containers.Profile.status.pushNotifications': 'Notifiche push',
  'tovima.containers.Profile.status.pushNotificationsText':
    "Ricevi notifiche push su tutti i dispositivi mobili da cui hai effettuato l'accesso.",
  'tovima.containers.Profile.status.shareAnalytics': 'Condividi dati di utilizzo con Mendu',
  'tovima.containers.Profile.status.shareAnalyticsText1':
    'Raccogliamo alcune informazioni sulla tua attività per offrirti la migliore esperienza possibile.',
  'tovima.containers.Profile.status.shareAnalyticsText2':
    "Se disattivi questa opzione non potrai contattare l'assistenza in chat: dovrai scriverci un'e-mail.",
  'tovima.containers.Profile.status.newPassword': 'Nuova password',
  'tovima.containers.Profile.status.confirmPassword': 'Conferma la nuova password',
  'tovima.containers.Profile.status.security': 'Sicurezza',
  'tovima.containers.Profile.status.passwordNotMatch': 'Le due password non coincidono.',
  'tovima.containers.Profile.status.updatePassword': 'Aggiorna password',
  'tovima.containers.Profile.status.passwordUpdateSuccess': 'Password aggiornata!',
  'tovima.containers.Profile.status.passwordUpdateError':
    "Errore nell'aggiornamento della password.",
  'tovima.containers.Profile.status.weak': 'Debole',
  'tovima.containers.Profile.status.shabby': 'Discreta',
  'tovima.containers.Profile.status.strong': 'Robusta',
  'tovima.containers.Profile.status.excellent': 'Eccellente!',

  'tovima.containers.QuickActionViewScreenAfterTab.complete': 'Fase completata',
  'tovima.containers.QuickActionViewScreenAfterTab.inProgress': 'In corso',
  'tovima.containers.QuickActionViewScreenAfterTab.actionTaken': 'Che cosa hai fatto?',
  'tovima.containers.QuickActionViewScreenAfterTab.otherPlaces':
    'Questo problema potrebbe verificarsi altrove?',
  'tovima.containers.QuickActionViewScreenAfterTab.whoSolved': 'Chi ha risolto questo problema?',
  'tovima.containers.QuickActionViewScreenAfterTab.save': 'Salva',
  'tovima.containers.QuickActionViewScreenAfterTab.solutionPlaceholder':
    'Scrivi che cosa hai fatto per risolvere la situazione',
  'tovima.containers.QuickActionViewScreenAfterTab.completeQuickAction': 'Completa azione rapida',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsTitle': 'Campi mancanti:',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessage':
    'per iniziare questa fase devi completare alcuni dati nella scheda "Prima".',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessageAction': 'Controlla',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalTitle': 'Evviva!',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalMessage':
    'Hai completato questo Tesk. Vuoi aggiungere gli impatti?',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalAction':
    'Vai alla recensione',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalClose': 'Chiudere',

  'tovima.containers.QuickActionViewScreenBeforeTab.complete': 'Fase completata',
  'tovima.containers.QuickActionViewScreenBeforeTab.inProgress': 'In corso',
  'tovima.containers.QuickActionViewScreenBeforeTab.situation': 'Qual è il problema?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationEditTitle': 'Qual è il problema?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationPlaceholder':
    'Scrivi qualcosa sul problema',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationMainAction': 'Salva',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypes':
    'Che tipo di problema hai notato?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesTitle': 'Tipo di situazione',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesMainAction': 'Salva',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsTitle':
    "Che vantaggio ne ha l'azienda?",
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsEditCategoriesPropertyTitle':
    'Benefici',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsMainAction': 'Salva',

  'tovima.containers.QuickActionViewScreenReviewTab.optionalStage': 'Campi facoltativi',
  'tovima.containers.QuickActionViewScreenReviewTab.stageComplete': 'Recensione completata',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionTitle':
    'Di quanto sono scesi i costi?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReduction': 'Riduzione dei costi',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionLabel':
    "Di quanto sono scesi i costi, all'incirca?",
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionAccordionTitle':
    'Riduzione mensile dei costi',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionSuffix': '{currency} / mese',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionDescription':
    '{amount} {currency} / mese',
  'tovima.containers.QuickActionViewScreenReviewTab.investment': 'Investimento',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentTitle': 'Quanto è stato investito?',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentAccordionTitle': 'Investimento',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentLabel': 'Quanto è stato investito?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionTitle': 'Tempo risparmiato',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionLabel':
    'Quanto tempo hai risparmiato?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedTitle': 'Tempo investito',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedLabel':
    'Quanto tempo hai investito?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactTitle': "Come hai stimato l'impatto?",
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyTitle': 'Impatto stimato',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyPlaceholder':
    "Descrivi come hai quantificato le conseguenze di questo problema e l'impatto maggiore evitato risolvendolo.",
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsTitle':
    "Che vantaggio ne ha l'azienda?",
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsEditCategoriesPropertyTitle':
    'Benefici',

  'tovima.containers.QuickActionViewScreen.teskSettings': 'Informazioni',
  'tovima.containers.QuickActionViewScreen.comments': 'Commenti',
  'tovima.containers.QuickActionViewScreen.share': 'Condividi',
  'tovima.containers.QuickActionViewScreen.addToChallenge': 'Aggiungi a una sfida',
  'tovima.containers.QuickActionViewScreen.validate': 'Convalidare',
  'tovima.containers.QuickActionViewScreen.delete': 'Cancellare',
  'tovima.containers.QuickActionViewScreen.cancel': 'Annullare',
  'tovima.containers.QuickActionViewScreen.before': 'Prima',
  'tovima.containers.QuickActionViewScreen.after': 'Dopo',
  'tovima.containers.QuickActionViewScreen.review': 'Recensione',
  'tovima.containers.QuickActionViewScreen.points':
    '{points, plural, one {# point} other {# points}}',
  'tovima.containers.QuickActionViewScreen.teskType': 'Azione rapida',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationTitle': "Cancellare l'azione rapida?",
  'tovima.containers.QuickActionViewScreen.deleteConfirmationMessage':
    'Vuoi davvero cancellare questa azione rapida?',
  'tovima.containers.QuickActionViewScreen.unsyncContentAlert':
    'Ci sono contenuti non ancora caricati. Le modifiche verranno sincronizzate appena avrai una connessione a Internet.',
  'tovima.containers.QuickActionViewScreen.understoodUnsyncContentAlert': 'Ho capito',
  'tovima.containers.QuickActionViewScreen.cretedByFindingTitle': 'Wooho!',
  'tovima.containers.QuickActionViewScreen.createdByFindingDescription':
    "Abbiamo creato un'azione rapida dal tuo risultato.\n\nAprila e, se vuoi, aggiungi i dettagli.",
  'tovima.containers.QuickActionViewScreen.understoodCreatedByFinding': 'Ho capito',
  'tovima.containers.QuickActionViewScreen.notFoundTeskTitle': 'Tesk non trovato',
  'tovima.containers.QuickActionViewScreen.notFoundTeskMessage':
    'Il Tesk che cerchi è stato eliminato.',
  'tovima.containers.QuickActionViewScreen.translatingTesk': "Traduzione dell'azione rapida...",
  'tovima.containers.QuickActionViewScreen.loadingTesk': "Caricamento dell'azione rapida...",
  'tovima.containers.QuickActionViewScreen.deletingTesk': "Cancellazione dell'azione rapida...",
  'tovima.containers.QuickActionViewScreen.editSuggestedTagsTitle': 'In quali altri posti?',

  'tovima.containers.AccountLocationScreen.headerTitle': 'Conferma la tua sede',

  'tovima.containers.ResgisterScreen.header': 'Creare un account',
  'tovima.containers.ResgisterScreen.emailLabel': 'E-mail',
  'tovima.containers.ResgisterScreen.firstNameLabel': 'Nome',
  'tovima.containers.ResgisterScreen.lastNameLabel': 'Cognome',
  'tovima.containers.ResgisterScreen.passwordLabel': 'La tua password',
  'tovima.containers.ResgisterScreen.confirmPasswordLabel': 'Conferma la password',
  'tovima.containers.ResgisterScreen.loginButton': 'Creare un account',
  'tovima.containers.ResgisterScreen.fieldIsRequired': 'Obbligatorio',
  'tovima.containers.ResgisterScreen.emailIsInvalid': 'Indirizzo e-mail non valido.',
  'tovima.containers.ResgisterScreen.passwordTooShort': 'La password è troppo corta.',
  'tovima.containers.ResgisterScreen.passwordDoNotMatch': 'Le password non coincidono.',
  'tovima.containers.ResgisterScreen.loadingLabel': 'Caricamento...',
  'tovima.containers.ResgisterScreen.sendEmailNotifications': 'Inviami notifiche via e-mail',
  'tovima.containers.ResgisterScreen.sendWeeklyReport': 'Inviami un rapporto settimanale',
  'tovima.containers.ResgisterScreen.termsOfServiceIntro': 'Accetto i',
  'tovima.containers.ResgisterScreen.termsOfServiceCTA': 'Termini di servizio',
  'tovima.containers.ResgisterScreen.invalidCharacterError':
    "Rimuovi il carattere '{invalidCharacter}' per continuare",

  'tovima.containers.RoutineDefinitionScreen.findingsEmptyStateMessage':
    'Per questa routine non è stato creato nessun risultato.',
  'tovima.containers.RoutineDefinitionScreen.executionsEmptyStateMessage':
    'Questa routine non è ancora stata eseguita.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineTitle': 'Routine inattiva.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineMessage':
    "Per attivarla vai all'app web.",
  'tovima.containers.RoutineDefinitionScreen.checklistTitle': 'Check-list',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineTitle': 'Routine non trovata',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineMessage':
    'La routine che cerchi è stata eliminata.',

  'tovima.containers.Checklist.sliderValueLabel': 'Valore scelto: {value}',
  'tovima.containers.Checklist.noneValueLabel': 'Nessuno',
  'tovima.containers.Checklist.completeRoutineButton': 'Completa routine',
  'tovima.containers.Checklist.editResponsesButton': 'Modifica risposte',
  'tovima.containers.Checklist.saveResponsesButton': 'Salva risposte',
  'tovima.containers.Checklist.findingAddedMessage': 'Risultato creato',

  'tovima.containers.Profile.ControlScreen.emptyStateTitle': 'Ancora nessun risultato',
  'tovima.containers.Profile.ControlScreen.emptyStateMessage':
    'Non ci sono risultati da mostrare.\nScrivi il tuo nella casella qui sotto.',
  'tovima.containers.Profile.ControlScreen.inputPlaceholder': 'Che cosa succede?',
  'tovima.containers.Profile.ControlScreen.invalidCharacterError':
    "Rimuovi il carattere '{invalidCharacter}' per continuare",
  'tovima.containers.Profile.ControlScreen.checklistTabTitle': 'Check-list',
  'tovima.containers.Profile.ControlScreen.findingsTabTitle': 'Risultati',
  'tovima.containers.Profile.ControlScreen.aboutTabTitle': 'Informa\u00adzioni',
  'tovima.containers.Profile.ControlScreen.executorLabel': 'Eseguita da',
  'tovima.containers.Profile.ControlScreen.finishRoutineButton': 'Completa routine',
  'tovima.containers.Profile.ControlScreen.completeModalTitle': 'Ben fatto!',
  'tovima.containers.Profile.ControlScreen.completeModalMessage': 'Hai completato questa routine',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineTitle': 'Routine non trovata',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineMessage':
    'La routine che cerchi è stata eliminata.',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationTitle':
    'Cancellare la routine?',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationMessage':
    "Questa routine e i suoi risultati verranno cancellati per sempre. L'azione non si può annullare.",

  'tovima.RoutineExecutionStart.startTitle': 'Inizia una routine',
  'tovima.RoutineExecutionStart.editTitle': 'Modifica la routine',
  'tovima.RoutineExecutionStart.nameLabel': "Nome dell'esecuzione",
  'tovima.RoutineExecutionStart.teamSelectTitle': 'Scegli una squadra',
  'tovima.RoutineExecutionStart.tagsSelectTitle': 'Scegli i tag',
  'tovima.RoutineExecutionStart.teamsEmptyStateTitle': 'Nessuna squadra',
  'tovima.RoutineExecutionStart.teamsEmptyStateMessage':
    "Non c'è ancora nessuna squadra da scegliere. Gestisci le tue squadre nell'app web.",
  'tovima.RoutineExecutionStart.teamsEmptySearchTitle': 'Nessuna corrispondenza',
  'tovima.RoutineExecutionStart.teamsEmptySearchMessage': 'Prova a cercare con altre parole.',

  'tovima.containers.RoutineDefinitionListScreen.emptyStateTitle': 'Nessuna routine',
  'tovima.containers.RoutineDefinitionListScreen.emptyStateMessage':
    'Non ti è ancora stata assegnata nessuna routine.',

  'tovima.containers.RoutineListScreen.emptyStateTitle': 'Ancora nessuna routine',
  'tovima.containers.RoutineListScreen.emptyStateMessage':
    'Non ci sono ancora routine da mostrare. Creane una con il pulsante qui sotto.',

  'tovima.containers.RoutinesScreen.title': 'Routine',
  'tovima.containers.RoutinesScreen.routinesAssignedTabTitle': 'Assegnate a te',
  'tovima.containers.RoutinesScreen.routinesInProgressTabTitle': 'In corso',

  'tovima.containers.PasswordInput.showPassword': 'Mostra la password',
  'tovima.containers.PasswordInput.hidePassword': 'Nascondi la password',

  'tovima.containers.SimilarTesks.status.similarTesks': 'Tesks simili',
  'tovima.containers.SimilarTesks.teskType': 'Idea di miglioramento',
  'tovima.containers.SimilarTesks.alertMessage':
    'Abbiamo trovato {totalSimilarTesks, plural, one{one similar Tesk} other{# similar Tesks}} a quello che vuoi creare.',
  'tovima.containers.SimilarTesks.closeButton': 'Chiudere',
  'tovima.containers.SimilarTesks.status.notImplemented': 'Non implementato',
  'tovima.containers.SimilarTesks.status.failed': 'Imparato',
  'tovima.containers.SimilarTesks.status.learned': 'Imparato',
  'tovima.containers.SimilarTesks.status.implemented': 'Completato',
  'tovima.containers.SimilarTesks.status.completed': 'Completato',
  'tovima.containers.SimilarTesks.status.inProgress': 'In corso',
  'tovima.containers.SimilarTesks.status.validated': 'Convalidato',

  'tovima.components.AppUpgradeAlert.title': 'Aggiorna la tua app',
  'tovima.components.AppUpgradeAlert.message':
    "Abbiamo lavorato per offrirti un'app ancora migliore.",
  'tovima.components.AppUpgradeAlert.button': 'Aggiorna ora',
  'tovima.containers.OutdatedApp.message':
    "Il tuo lavoro su questo dispositivo è stato salvato con una versione più recente dell'app. È al sicuro e lo ritrovi dopo l'aggiornamento.",

  'tovima.containers.OpenElsewhere.title': "Già aperta in un'altra scheda",
  'tovima.containers.OpenElsewhere.message':
    "L'app funziona in una sola scheda alla volta, così non perdi il tuo lavoro. Chiudi l'altra scheda e qui si aprirà da sola.",

  'tovima.containers.StartupHandler.status.crashTitle': 'Si è verificato un errore imprevisto',
  'tovima.containers.StartupHandler.status.crashMessage': 'Riavvia per continuare.',
  'tovima.containers.StartupHandler.status.restartButton': 'Riavvia',
  'tovima.containers.StartupHandler.status.otaUpdateTitle': 'Aggiornamento disponibile',
  'tovima.containers.StartupHandler.status.otaOptionalUpdateMessage':
    "È disponibile un nuovo aggiornamento. Vuoi installarlo? L'app verrà riavviata.",
  'tovima.containers.StartupHandler.status.otaOptionalInstallButtonLabel': 'Installa',
  'tovima.containers.StartupHandler.status.otaOptionalIgnoreButtonLabel': 'Più tardi',
  'tovima.containers.StartupHandler.status.otaMandatoryUpdateMessage':
    "È disponibile un nuovo aggiornamento obbligatorio. Con l'installazione l'app verrà riavviata.",
  'tovima.containers.StartupHandler.status.otaMandatoryContinueButtonLabel': 'Continuare',

  'tovima.containers.ImprovementIdeaCard.score': '{score, plural, one {# point} other {# points}}',

  'tovima.containers.QuickActionCard.teskType': 'Azione rapida',
  'tovima.containers.QuickActionCard.inProgressStatus': 'In corso',
  'tovima.containers.QuickActionCard.completedStatus': 'Completato',
  'tovima.containers.QuickActionCard.validatedStatus': 'Convalidato',
  'tovima.containers.QuickActionCard.score': '{score, plural, one {# point} other {# points}}',

  'tovima.containers.CreateMenu.create_new': 'Che cosa vuoi creare?',
  'tovima.containers.CreateMenu.createQuickAction': 'Azione rapida',
  'tovima.containers.CreateMenu.createImprovementIdea': 'Idea di miglioramento',
  'tovima.containers.CreateMenu.createChallenge': 'Sfida',
  'tovima.containers.CreateMenu.createRoutine': 'Routine',

  'tovima.containers.UserMenu.actionSheetContentValidations': 'Convalide',
  'tovima.containers.UserMenu.routinesOption': 'Routine',
  'tovima.containers.UserMenu.findingsToAddressOption': 'Risultati',
  'tovima.containers.UserMenu.actionSheetContentTeams': 'Le mie squadre',
  'tovima.containers.UserMenu.actionSheetContentSettings': 'Impostazioni',
  'tovima.containers.UserMenu.actionSheetContentHelp': 'Aiuto',
  'tovima.containers.UserMenu.logout': 'Esci',
  'tovima.containers.UserMenu.loggingOut': 'Uscita in corso...',
  'tovima.containers.UserMenu.logoutConfirmationTitle': 'Vuoi uscire?',
  'tovima.containers.UserMenu.logoutConfirmationMessage':
    'Ci sono ancora contenuti da sincronizzare. Se esci adesso, andranno persi.',
  'tovima.containers.UserMenu.cancel': 'Annullare',

  'tovima.containers.TagsScreen.area': 'Reparto',
  'tovima.containers.TagsScreen.mainAction': 'Salva',
  'tovima.containers.TagsScreen.applyButton': 'Applicare',
  'tovima.containers.TagsScreen.other': 'Altro',
  'tovima.containers.TagsScreen.sites': 'Stabilimenti',
  'tovima.containers.TagsScreen.product': 'Prodotto',
  'tovima.containers.TagsScreen.title': 'Tag',

  'tovima.containers.TeamDetailsScreen.editMembers': 'Modifica membri',
  'tovima.containers.TeamDetailsScreen.addMembers': 'Aggiungi membri',
  'tovima.containers.TeamDetailsScreen.teamLeader': 'Caposquadra',
  'tovima.containers.TeamDetailsScreen.teamMembers': 'Membri della squadra',
  'tovima.containers.TeamDetailsScreen.editTeamMembers': 'Modifica i membri',
  'tovima.containers.TeamDetailsScreen.teamNotFoundTitle': 'Squadra non trovata',
  'tovima.containers.TeamDetailsScreen.teamNotFoundMessage':
    'La squadra che cerchi è stata eliminata e i suoi dati non sono disponibili.',
  'tovima.containers.TeamDetailsScreen.team': 'Squadra',
  'tovima.containers.TeamDetailsScreen.addTeam': 'Aggiungi membri',
  'tovima.containers.TeamDetailsScreen.save': 'Salva',
  'tovima.containers.TeamDetailsScreen.savingTeam': 'Salvataggio della squadra...',

  'tovima.containers.TeamsListScreen.title': 'Le mie squadre',
  'tovima.containers.TeamsListScreen.emptyStateTitle': "Qui non c'è niente",
  'tovima.containers.TeamsListScreen.emptyStateMessage': 'Non ci sono ancora squadre da mostrare.',

  'tovima.containers.TeskSettings.challenge': 'Sfida',
  'tovima.containers.TeskSettings.location': 'Sede',
  'tovima.containers.TeskSettings.name': 'Nome del Tesk',
  'tovima.containers.TeskSettings.saveAction': 'Salva',
  'tovima.containers.TeskSettings.tags': 'Tag',
  'tovima.containers.TeskSettings.title': 'Informazioni',
  'tovima.containers.TeskSettings.challengeStarts': 'Inizia {formattedDate}',
  'tovima.containers.TeskSettings.challengeEnds': 'Termina {formattedDate}',
  'tovima.containers.TeskSettings.challengeClosed': 'Chiusa {formattedDate}',
  'tovima.containers.TeskSettings.priority': 'Priorità',
  'tovima.containers.TeskSettings.priorityLabel': 'Priorità',
  'tovima.containers.TeskSettings.low': 'Bassa',
  'tovima.containers.TeskSettings.medium': 'Media',
  'tovima.containers.TeskSettings.high': 'Alta',
  'tovima.containers.TeskSettings.noPriority': 'Nessuna priorità',
  'tovima.containers.TeskSettings.createdOn': 'Creato',
  'tovima.containers.TeskSettings.completedOn': 'Completato',
  'tovima.containers.TeskSettings.validatedBy': 'Convalidato da',
  'tovima.containers.TeskSettings.financiallyValidatedBy': 'Convalidato finanziariamente da',

  'tovima.containers.TeskSettingsChallenges.mainAction': 'Salva',
  'tovima.containers.TeskSettingsChallenges.challengeEnds': 'Termina {formattedDate}',
  'tovima.containers.TeskSettingsChallenges.title': 'Sfide',
  'tovima.containers.TeskSettingsChallenges.noChallenge': 'Qui non ci sono sfide.',

  'tovima.containers.ValidateTeskScreen.points': '{points, plural, one {# point} other {# points}}',
  'tovima.containers.ValidateTeskScreen.viewTesk': 'Vedi Tesk',
  'tovima.containers.ValidateTeskScreen.markNotImplemented': 'Segna come non implementato',
  'tovima.containers.ValidateTeskScreen.summary': 'Riepilogo',
  'tovima.containers.ValidateTeskScreen.problem': 'Il problema',
  'tovima.containers.ValidateTeskScreen.solution': 'La soluzione',
  'tovima.containers.ValidateTeskScreen.category': 'Categoria',
  'tovima.containers.ValidateTeskScreen.validate': 'Convalidare',
  'tovima.containers.ValidateTeskScreen.highlight': 'Metti in evidenza',
  'tovima.containers.ValidateTeskScreen.impacts': 'Impatti',
  'tovima.containers.ValidateTeskScreen.save': 'Salva',
  'tovima.containers.ValidateTeskScreen.costReduction': 'Riduzione mensile dei costi',
  'tovima.containers.ValidateTeskScreen.monthlyRevenue': 'Ricavi mensili',
  'tovima.containers.ValidateTeskScreen.investment': 'Investimento',
  'tovima.containers.ValidateTeskScreen.validatedBy': 'Convalidato da {name}',
  'tovima.containers.ValidateTeskScreen.benefits': 'Come hai stimato i benefici?',
  'tovima.containers.ValidateTeskScreen.benefits_title': 'Benefici stimati',
  'tovima.containers.ValidateTeskScreen.notImplementedQuestion':
    'Perché questo Tesk non è stato implementato?',
  'tovima.containers.ValidateTeskScreen.finantialValidaitonNotAvailable':
    "La convalida finanziaria di questo Tesk sarà possibile quando l'allenatore avrà convalidato l'implementazione.",
  'tovima.containers.ValidateTeskScreen.missingCoachPermissions':
    'Per convalidare questo Tesk o metterlo in evidenza, assegnagli prima un allenatore.',
  'tovima.containers.ValidateTeskScreen.timeReduction': 'Tempo risparmiato',
  'tovima.containers.ValidateTeskScreen.timeReductionLabel': 'Quanto tempo è stato risparmiato?',
  'tovima.containers.ValidateTeskScreen.timeInvested': 'Tempo investito',
  'tovima.containers.ValidateTeskScreen.timeInvestedLabel': 'Quanto tempo è stato investito?',

  'tovima.containers.UploadMediaScreen.title': 'Aggiungi foto',
  'tovima.containers.UploadMediaScreen.description': 'Puoi aggiungere una sola foto per fase',

  'tovima.containers.TesksValidationScreen.title': 'Convalide',
  'tovima.containers.TesksValidationScreen.validated': 'Convalidato',
  'tovima.containers.TesksValidationScreen.completed': 'Completato',
  'tovima.containers.TesksValidationScreen.viewTesk': 'Vedi Tesk',
  'tovima.containers.TesksValidationScreen.validate': 'Convalidare',
  'tovima.containers.TesksValidationScreen.emptyStateTitle': 'Nessun Tesk',
  'tovima.containers.TesksValidationScreen.emptyStateMessage':
    'Nessun Tesk corrisponde ai tuoi filtri di convalida.',
  'tovima.containers.TesksValidationScreen.implemented': 'Implementato',
  'tovima.containers.TesksValidationScreen.filtersTitle': 'Filtri',
  'tovima.containers.TesksValidationScreen.apply': 'Applicare',
  'tovima.containers.TesksValidationScreen.teskType': 'Tipo di Tesk',
  'tovima.containers.TesksValidationScreen.improvementIdea': 'Idea di miglioramento',
  'tovima.containers.TesksValidationScreen.quickAction': 'Azione rapida',
  'tovima.containers.TesksValidationScreen.all': 'Tutti',
  'tovima.containers.TesksValidationScreen.area': 'Reparto',
  'tovima.containers.TesksValidationScreen.validation': 'Convalida',
  'tovima.containers.TesksValidationScreen.pendingImplementationValidation':
    'Implementazione da convalidare',
  'tovima.containers.TesksValidationScreen.implementationValidated': 'Implementazione convalidata',
  'tovima.containers.TesksValidationScreen.pendingFinancialValidation':
    'Da convalidare finanziariamente',
  'tovima.containers.TesksValidationScreen.financiallyValidated': 'Convalidato finanziariamente',

  'tovima.containers.WelcomeScreen.login': 'Accedi',
  'tovima.containers.WelcomeScreen.learnMore': 'Scopri di più',
  'tovima.containers.WelcomeScreen.helpButtonMessage': 'Serve aiuto?',
  'tovima.containers.WelcomeScreen.slide1.Title': 'Ti diamo il benvenuto in Mendu',
  'tovima.containers.WelcomeScreen.slide1.Message':
    'Crediamo che chiunque possa dare il suo contributo e crescere: liberiamo tutto il potenziale creativo di chi lavora sul campo.',
  'tovima.containers.WelcomeScreen.slide2.Title': 'Libera il potenziale',
  'tovima.containers.WelcomeScreen.slide2.Message':
    "Il successo di un'azienda si decide sul campo. Mendu libera la forza di chi ci lavora.",
  'tovima.containers.WelcomeScreen.slide3.Title': 'Azioni semplici, ogni giorno',
  'tovima.containers.WelcomeScreen.slide3.Message':
    "Con l'app di Mendu, facile da usare, chi lavora crea, prova e realizza nuove idee che migliorano i risultati dell'azienda.",

  'tovima.actions.addressFinding.addressFindingError':
    'Si è verificato un errore nella gestione del risultato, riprova.\n\nDettagli: {details}',
  'tovima.actions.addressFinding.fasterTitle': 'Qualcuno è stato più veloce',
  'tovima.actions.addressFinding.fasterMessage': 'Di questo risultato si occupa già qualcuno.',
  'tovima.actions.addressFinding.unfinishedMessage':
    'Quello che hai fatto di questo risultato è salvato, ma non è ancora completo.',
  'tovima.actions.addressFinding.ownTeskMessage':
    'Di questo risultato si occupa già qualcuno. Quello che ne hai fatto resta un tuo Tesk.',

  'tovima.navigation.TabBar.home': 'Home',
  'tovima.navigation.TabBar.explorer': 'Esplora',
  'tovima.navigation.TabBar.create': 'Creare',
  'tovima.navigation.TabBar.notifications': 'Notifiche',
  'tovima.navigation.TabBar.menu': 'Menu',

  'tovima.sagas.fetchSingleQuickAction.teskDeletedTitle': 'Tesk eliminato',
  'tovima.sagas.fetchSingleQuickAction.teskDeletedMessage':
    'Sembra che qualcuno nella tua organizzazione abbia eliminato questa azione rapida.',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedTitle': 'Tesk eliminato',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedMessage':
    'Sembra che qualcuno nella tua organizzazione abbia eliminato questa idea di miglioramento.',

  'tovima.sagas.queue.timeoutError':
    'Il caricamento delle modifiche ha richiesto troppo tempo. Riprova.',

  'tovima.sagas.updateAccount.errorTitle': 'Errore',
  'tovima.sagas.updateAccount.genericError': 'Qualcosa è andato storto, riprova.',
  'tovima.sagas.updateProfileImage.errorTitle': 'Errore',
  'tovima.sagas.updateProfileImage.imageUploadError':
    'Si è verificato un errore nel caricamento della foto.',

  'tovima.sagas.fetchSingleChallenge.challengeDeletedTitle': 'Sfida eliminata',
  'tovima.sagas.fetchSingleChallenge.challengeDeletedMessage':
    'Sembra che qualcuno nella tua organizzazione abbia eliminato questa sfida.',
  'tovima.queue.routineDeletedTitle': 'Routine eliminata',
  'tovima.queue.routineDeletedMessage':
    'Sembra che qualcuno nella tua organizzazione abbia eliminato questa routine.',
  'tovima.queue.unsentFindings': 'Questi risultati non sono stati inviati:\n\n{findings}',
  'tovima.queue.findingDeletedTitle': 'Risultato eliminato',
  'tovima.queue.findingDeletedMessage':
    'Sembra che qualcuno nella tua organizzazione abbia eliminato questo risultato.',

  'tovima.containers.TeskCommentsScreen.title': 'Commenti',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundTitle': "Qui non c'è niente...",
  'tovima.containers.TeskCommentsScreen.noCommentsFoundText':
    'Non ci sono ancora commenti. Scrivi il tuo nella casella qui sotto.',
  'tovima.containers.TeskCommentsScreen.offlineTitle':
    'I commenti appariranno appena torna la connessione.',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsTitle': 'Errore',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsMessage':
    'Si è verificato un errore nel caricamento dei commenti di questo Tesk, riprova.',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentTitle': 'Errore',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentMessage':
    'Si è verificato un errore nella creazione del commento, riprova.',
  'tovima.containers.TeskCommentsScreen.delete': 'Cancellare',
  'tovima.containers.TeskCommentsScreen.cancel': 'Annullare',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationTitle': 'Cancellare il commento?',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationMessage':
    "Vuoi davvero cancellare questo commento? L'azione non si può annullare.",

  'tovima.modules.AppState.errorTitle': 'Errore',
  'tovima.modules.AppState.fetchErrorMessage':
    'Si è verificato un errore nel caricamento del Tesk, riprova.',
  'tovima.modules.AppState.updateErrorMessage':
    "Si è verificato un errore nell'aggiornamento del Tesk, riprova.",
  'tovima.modules.AppState.deleteErrorMessage':
    'Si è verificato un errore nella cancellazione del Tesk, riprova.',
  'tovima.modules.AppState.deleteChallengeErrorMessage':
    'Si è verificato un errore nella cancellazione della sfida, riprova.\n\nDettagli: {details}',
  'tovima.modules.AppState.deleteChallengeContainTesks':
    'La sfida non si può cancellare perché contiene già dei Tesks',
  'tovima.modules.AppState.categoriesError':
    'Si è verificato un errore nel caricamento delle categorie, riprova.',
  'tovima.modules.AppState.createChallengeError':
    'Si è verificato un errore nella creazione della sfida',
  'tovima.modules.AppState.deleteCommentErrorMessage':
    'Si è verificato un errore nella cancellazione del commento, riprova.\n\nDettagli: {details}',
  'tovima.modules.AppState.updateTeamMembersErrorMessage':
    "Si è verificato un errore nell'aggiornamento della squadra, riprova.\n\nDettagli: {details}",

  'tovima.sagas.session.alertTitle': 'Attenzione',
  'tovima.sagas.session.expiredSession':
    'La sessione è scaduta: accedi di nuovo, altrimenti perderai i tuoi Tesks "offline"',

  'tovima.sagas.register.errorTitle': 'Errore',
  'tovima.sagas.register.genericError': 'Qualcosa è andato storto, riprova.',

  'tovima.containers.ShareTeskScreen.title': 'Condividi con',
  'tovima.containers.ShareTeskScreen.searchInputPlaceholder': 'Nome o e-mail',
  'tovima.containers.ShareTeskScreen.send': 'Invia',
  'tovima.containers.ShareTeskScreen.errorTitle': 'Errore',
  'tovima.containers.ShareTeskScreen.errorMessage':
    'Si è verificato un errore nella condivisione del Tesk, riprova.',
  'tovima.containers.ShareTeskScreen.commentsInputPlaceholder': 'Aggiungi un commento',
  'tovima.containers.ShareTeskScreen.invalidCharacterError':
    "Rimuovi il carattere '{invalidCharacter}' per continuare",

  'tovima.sagas.checkAccountStatus.errorTitle': 'Errore',
  'tovima.sagas.checkAccountStatus.notRegisteredUser':
    "La tua e-mail non è registrata, rivolgiti all'amministratore del sistema.",
  'tovima.sagas.loginWithEmail.errorTitle': 'Errore',
  'tovima.sagas.loginWithEmail.invalidPasswordError': 'E-mail o password errata.',
  'tovima.sagas.loginWithEmail.tooManyAttemptsError': 'Troppi tentativi, riprova tra 10 minuti.',
  'tovima.sagas.loginWithEmail.genericError': 'Qualcosa è andato storto, riprova.',
  'tovima.sagas.loginWithGoogle.errorTitle': 'Errore',
  'tovima.sagas.loginWithGoogle.googlePlayServicesUnavailable':
    'Google Play Services non è disponibile su questo dispositivo.',
  'tovima.sagas.loginWithGoogle.googleSignInError': "L'accesso con Google non è riuscito.",
  'tovima.sagas.loginWithSSOI.errorTitle': 'Errore',
  'tovima.sagas.loginWithSSOI.genericError': 'Qualcosa è andato storto, riprova.',

  'tovima.sagas.loginWithAzure.errorTitle': 'Errore',
  'tovima.sagas.loginWithAzure.genericError': 'Qualcosa è andato storto, riprova.',

  'tovima.sagas.fetchTesksForValidations.errorTitle': 'Errore',
  'tovima.sagas.fetchTesksForValidations.errorMessage':
    'Si è verificato un errore nel caricamento dei Tesks da convalidare, riprova.',
  'tovima.sagas.setTeskValidation.changedTitle': 'Non ancora convalidato',
  'tovima.sagas.setTeskValidation.changedMessage':
    'Nel frattempo le cifre sono cambiate. Ricontrollale prima di convalidare.',
  'tovima.sagas.setTeskValidation.errorTitle': 'Errore',
  'tovima.sagas.setTeskValidation.errorDescription':
    'Si è verificato un errore nella modifica di questa convalida. Riprova.',
  'tovima.sagas.setTeskHighlight.errorTitle': 'Errore',
  'tovima.sagas.setTeskHighlight.errorDescription':
    'Si è verificato un errore nel mettere in evidenza questo Tesk.',

  'tovima.services.openSupport.title': 'Non disponibile',
  'tovima.services.openSupport.message': "Questa versione dell'app non è collegata all'assistenza.",
  'tovima.services.openSupport.connecting': "Connessione all'assistenza...",
  'tovima.services.openSupport.unreachable':
    "L'assistenza non è raggiungibile. Forse la connessione è debole o qualcosa la blocca. Riprova più tardi.",
  'tovima.utils.runIfOnline.unavailableTitle': 'Non disponibile',
  'tovima.utils.runIfOnline.unavailableMessage':
    'Questa azione non è disponibile in modalità offline.\nConnetti il telefono a Internet e riprova.',
  'tovima.utils.runIfSynced.sendingChanges': 'Caricamento delle modifiche...',
  'tovima.utils.runIfSynced.notSyncedTitle': 'Non disponibile',
  'tovima.utils.runIfSynced.notSyncedMessage':
    'Prima di eseguire questa azione bisogna caricare i tuoi dati.\n\nConnetti il telefono a Internet e riprova.',
  'tovima.utils.runIfSynced.notSyncedOnlineMessage':
    'Prima di eseguire questa azione bisogna caricare i tuoi dati.',

  'tovima.services.leftSignInWindow.title': 'Accesso interrotto',
  'tovima.services.leftSignInWindow.message': 'Chiudi questa finestra e accedi di nuovo.',
  'tovima.services.signInWindow.title': 'Accedi',
  'tovima.services.signInWindow.message': "L'accesso continua in una nuova finestra.",
  'tovima.services.signInWindow.open': 'Continuare',

  'tovima.sagas.network.alertTitle': 'Attenzione',
  'tovima.sagas.network.expiredSession': 'La sessione è scaduta, accedi di nuovo.',
  'tovima.sagas.network.okButton': 'Va bene',
  'tovima.sagas.network.unreachable': 'Il server non è raggiungibile.',

  'tovima.state.persistence.noRoomTitle': 'Modifiche non salvate',
  'tovima.state.persistence.noRoomMessage':
    "Non è stato possibile salvare le ultime modifiche su questo dispositivo, probabilmente perché lo spazio è finito. Liberane un po' e fino ad allora tieni aperta l'app.",
  'tovima.state.persistence.lossTitle': 'Impossibile leggere i dati salvati',
  'tovima.state.persistence.lossMessage':
    'Una parte dei dati salvati su questo dispositivo non si è potuta aprire. È stata messa da parte, non cancellata. Controlla se ci sono le tue ultime modifiche.',

  'tovima.categories.waste': 'Sprechi',
  'tovima.categories.quality': 'Qualità',
  'tovima.categories.cost': 'Costi',
  'tovima.categories.efficiency_or_time': 'Efficienza / Tempo',
  'tovima.categories.work_environment': 'Ambiente di lavoro',
  'tovima.categories.employee_engagement': 'Coinvolgimento del personale',
  'tovima.categories.health_and_safety': 'Salute e sicurezza',
  'tovima.categories.sustainability': 'Sostenibilità',
  'tovima.categories.customer_service': 'Servizio clienti',
  'tovima.categories.revenue_and_sales': 'Ricavi e vendite',
  'tovima.categories.new_product': 'Nuovo prodotto',
  'tovima.categories.other': 'Altro',
  'tovima.categories.security': 'Sicurezza',
  'tovima.categories.behavioral_based_safety': 'Sicurezza comportamentale',
  'tovima.situationTypes.5s': '5s',
  'tovima.situationTypes.5s__sort': 'Materiale inutile (Separare)',
  'tovima.situationTypes.5s__set_in_order': 'Cose fuori posto (Ordinare)',
  'tovima.situationTypes.5s__scrub': 'Spazio sporco (Pulire)',
  'tovima.situationTypes.5s__standardize': 'Nessuno standard (Standardizzare)',
  'tovima.situationTypes.5s__sustain': 'Standard non rispettato (Sostenere)',
  'tovima.situationTypes.safety_hazard': 'Rischio per la sicurezza',
  'tovima.situationTypes.safety_hazard__minor': 'Rischio basso (lieve)',
  'tovima.situationTypes.safety_hazard__normal': 'Rischio medio (normale)',
  'tovima.situationTypes.safety_hazard__critical': 'Rischio alto (critico)',
  'tovima.situationTypes.safety_hazard__safety_preventive_action': 'Azione preventiva di sicurezza',
  'tovima.situationTypes.equipment_abnormality': "Anomalia dell'attrezzatura",
  'tovima.situationTypes.equipment_abnormality__minor_flaw': 'Piccolo difetto',
  'tovima.situationTypes.equipment_abnormality__unfulfilled_basic_condition':
    'Condizione di base non rispettata',
  'tovima.situationTypes.equipment_abnormality__inaccessible_place': 'Punto di difficile accesso',
  'tovima.situationTypes.equipment_abnormality__contamination_source': 'Fonte di contaminazione',
  'tovima.situationTypes.equipment_abnormality__quality_defect': 'Difetto di qualità',
  'tovima.situationTypes.equipment_abnormality__unnecessary_equipment':
    'Attrezzatura non necessaria',
  'tovima.situationTypes.equipment_abnormality__unsafe_place':
    'Condizione o comportamento non sicuro',
  'tovima.situationTypes.operations': 'Operazioni',
  'tovima.situationTypes.operations__lessons_learned': 'Lezioni apprese',
  'tovima.situationTypes.operations__quality_near_miss': 'Near miss di qualità',
  'tovima.situationTypes.quality_defects': 'Difetti di qualità',
  'tovima.situationTypes.quality_defects__appearance': 'Aspetto',
  'tovima.situationTypes.quality_defects__function': 'Funzionamento',
  'tovima.situationTypes.quality_defects__loose': 'Pezzo allentato',
  'tovima.situationTypes.quality_defects__missing': 'Pezzo mancante',
  'tovima.situationTypes.quality_defects__mutilation': 'Pezzo danneggiato',
  'tovima.situationTypes.quality_defects__noise': 'Rumore',
  'tovima.situationTypes.quality_defects__wrong_option_seat': 'Sedile sbagliato',
  'tovima.situationTypes.quality_defects__wrong_part': 'Pezzo sbagliato',
  'tovima.routineDefinitionTypes.5s_audit': '5s Audit',
  'tovima.routineDefinitionTypes.maintenance': 'Manutenzione',
  'tovima.routineDefinitionTypes.gemba': 'Gemba',
  'tovima.routineDefinitionTypes.quality_control': 'Controllo qualità',
  'tovima.routineDefinitionTypes.communication': 'Comunicazione',
  'tovima.routineDefinitionFrequencies.daily': 'Giornaliera',
  'tovima.routineDefinitionFrequencies.weekly': 'Settimanale',
  'tovima.routineDefinitionFrequencies.monthly': 'Mensile',

  'tovima.routineDefinitions.LegacyRoutine.name': 'Routine precedenti',
  'tovima.routineDefinitions.LegacyRoutine.description':
    'In questa sezione trovate tutte le routine e i risultati registrati tra marzo e giugno 2021, durante la versione Alpha delle routine operative.\n\nPer qualsiasi domanda contattateci.',

  'tovima.urls.termsOfService.termsOfServiceURL': '{website}/terms-of-service/',
  'tovima.urls.privacyPolicy.privacyPolicyURL': '{website}/privacy-policy',

  'tovima.shared.apply': 'Applicare',
  'tovima.shared.assignees': 'Incaricati',
  'tovima.shared.cancel': 'Annullare',
  'tovima.shared.categories': 'Categorie',
  'tovima.shared.close': 'Chiudere',
  'tovima.shared.description': 'Descrizione',
  'tovima.shared.delete': 'Cancellare',
  'tovima.shared.edit': 'Modifica',
  'tovima.shared.error': 'Errore',
  'tovima.shared.evidence': 'Evidenze',
  'tovima.shared.location': 'Sede',
  'tovima.shared.next': 'Avanti',
  'tovima.shared.notes': 'Note',
  'tovima.shared.save': 'Salva',
  'tovima.shared.search': 'Cerca',
  'tovima.shared.start': 'Inizia',
  'tovima.shared.tags': 'Tag',
  'tovima.shared.team': 'Squadra',
  'tovima.shared.translate': 'Traduci',
  'tovima.shared.translated': 'Vedi lingua originale',
  'tovima.sagas.translations.errorMessage':
    'Si è verificato un errore nella traduzione del testo, riprova.',
  'tovima.shared.translatingComment': 'Traduzione del commento',
  'tovima.shared.loadingComment': 'Caricamento del commento...',
  'tovima.shared.languages.en': 'inglese',
  'tovima.shared.languages.es': 'spagnolo',
  'tovima.shared.languages.de': 'tedesco',
  'tovima.shared.languages.fr': 'francese',
  'tovima.shared.languages.it': 'italiano',
  'tovima.shared.languages.ja': 'giapponese',
  'tovima.shared.languages.ko': 'coreano',
  'tovima.shared.languages.pt': 'portoghese',
  'tovima.shared.languages.ru': 'russo',
  'tovima.shared.languages.tr': 'turco',
  'tovima.shared.languages.uk': 'ucraino',
  'tovima.shared.languages.ar': 'arabo',
  'tovima.shared.languages.eu': 'basco',
  'tovima.shared.languages.la': 'latino',
  'tovima.shared.languages.af': 'afrikaans',
  'tovima.shared.languages.bg': 'bulgaro',
  'tovima.shared.languages.ca': 'catalano',
  'tovima.shared.languages.cs': 'ceco',
  'tovima.shared.languages.cy': 'gallese',
  'tovima.shared.languages.da': 'danese',
  'tovima.shared.languages.el': 'greco',
  'tovima.shared.languages.et': 'estone',
  'tovima.shared.languages.fa': 'persiano',
  'tovima.shared.languages.fi': 'finlandese',
  'tovima.shared.languages.he': 'ebraico',
  'tovima.shared.languages.hr': 'croato',
  'tovima.shared.languages.hu': 'ungherese',
  'tovima.shared.languages.id': 'indonesiano',
  'tovima.shared.languages.is': 'islandese',
  'tovima.shared.languages.km': 'Khmer',
  'tovima.shared.languages.lt': 'lituano',
  'tovima.shared.languages.lv': 'lettone',
  'tovima.shared.languages.mn': 'mongolo',
  'tovima.shared.languages.nb': 'norvegese',
  'tovima.shared.languages.nl': 'olandese',
  'tovima.shared.languages.nn': 'norvegese',
  'tovima.shared.languages.pl': 'polacco',
  'tovima.shared.languages.ro': 'rumeno',
  'tovima.shared.languages.sk': 'slovacco',
  'tovima.shared.languages.sl': 'sloveno',
  'tovima.shared.languages.sr': 'serbo',
  'tovima.shared.languages.sv': 'svedese',
  'tovima.shared.languages.th': 'tailandese',
  'tovima.shared.languages.vi': 'vietnamita',
  'tovima.shared.languages.zh': 'cinese',
  'tovima.shared.teskTypes.quickAction': 'Azione rapida',
  'tovima.shared.teskTypes.improvementIdea': 'Idea di miglioramento',
  'tovima.shared.routines.address': 'Gestisci',
  'tovima.shared.routines.assignedToYou': 'Assegnato a te',
  'tovima.shared.routines.findingDueDate': 'Scadenza: {formattedDate}',
  'tovima.shared.routines.findings': 'Risultati',
  'tovima.shared.routines.executions': 'Esecuzioni',
  'tovima.shared.routines.noDueDate': 'Nessuna scadenza',
  'tovima.shared.routines.notAssigned': 'Non assegnato',
  'tovima.shared.routines.noFindings': 'Nessun risultato',
  'tovima.shared.routines.noExecutions': 'Nessuna esecuzione',
  'tovima.shared.routines.totalCompletedFindings':
    '{totalCompletedFindings} di {totalFindings} risultati risolti',
  'tovima.shared.status.completed': 'Completato',
  'tovima.shared.status.failed': 'Imparato',
  'tovima.shared.status.implemented': 'Completato',
  'tovima.shared.status.inProgress': 'in corso',
  'tovima.shared.status.learned': 'Imparato',
  'tovima.shared.status.notImplemented': 'Non implementato',
  'tovima.shared.status.unknown': 'Stato sconosciuto',
  'tovima.shared.status.validated': 'Convalidato',
  'tovima.shared.timeUnits.weeks':
    '{value, select, null{weeks} other{{value, plural, one{1 week} other{# weeks}}}}{isMonthly, select, true{/month} false{}}',
  'tovima.shared.timeUnits.days':
    '{value, select, null{days} other{{value, plural, one{1 day} other{# days}}}}{isMonthly, select, true{/month} false{}}',
  'tovima.shared.timeUnits.hours':
    '{value, select, null{hours} other{{value, plural, one{1 hour} other{# hours}}}}{isMonthly, select, true{/month} false{}}',
  'tovima.shared.timeUnits.minutes':
    '{value, select, null{minutes} other{{value, plural, one{1 minute} other{# minutes}}}}{isMonthly, select, true{/month} false{}}',
});
