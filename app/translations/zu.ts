/*
 * Supplies the isiZulu wording of the app's interface as one flat object that maps dotted message
 * ids to text. The object goes straight through messageCatalog, and the result is the default
 * export, so the module holds no logic or state of its own. Ids are grouped by the screen,
 * component, saga or shared area they belong to. Many values are ICU message patterns rather than
 * plain text: names in braces are filled in when the message is formatted, and plural or select
 * blocks choose the wording from the arguments passed.
 */
import { messageCatalog } from 'app/utils/messages';

export default messageCatalog({
  'tovima.components.Chip.remove': 'Susa: {value}',

  'tovima.components.CommentCoposer.invalidCharacterError':
    'Susa uphawu “{invalidCharacter}” ukuze uqhubeke',
  'tovima.components.CommentCoposer.addCommentTextInputPlaceholder':
    'Bhala amazwana. Ukuze umake uzakwenu, bhala “@” bese ukhetha igama lakhe.',
  'tovima.components.CommentCoposer.missingAccountOption': 'Awumtholi umuntu? Funda kabanzi',
  'tovima.containers.ChallengeCommentsList.notAvailableOffline':
    'Awukwazi ukubhala amazwana ngaphandle kwe-inthanethi.',

  'tovima.components.ComposerBar.send': 'Thumela',

  'tovima.components.DatePicker.doneLabel': 'Kwenziwe',

  'tovima.components.DueDatePicker.clear': 'Sula usuku lokugcina',
  'tovima.components.DueDatePicker.dueDate': 'Usuku lokugcina',
  'tovima.components.DueDatePicker.expirationTime': 'Isikhathi sokugcina',

  'tovima.components.EditTeskStepProperty.invalidCharacterError':
    'Susa uphawu “{invalidCharacter}” ukuze uqhubeke',
  'tovima.components.EditTeskStepProperty.matMatches': '+9',
  'tovima.components.EditTeskStepProperty.addImage': 'Engeza isithombe',
  'tovima.components.EditTeskStepProperty.similarItems':
    '{totalMatches, plural, =1 {Umbono ofanayo ongu-1} other {Imibono efanayo engu-#}}',

  'tovima.components.FindingAddressAlert.quickActionMessage':
    'Uma umaka ukuthi lokhu kuxazululiwe, sizodala isenzo esisheshayo ukuze ulwazi olusha lugcinwe.',
  'tovima.components.FindingAddressAlert.improvementIdeaMessage':
    'Ukuze uxazulule lokhu okutholakele, sizodala umbono wokuthuthukisa (Improvement Idea) futhi sikuqondise kuzo zonke izinyathelo zawo.',

  'tovima.components.FindingItem.noDueDate': 'Alukho usuku lokugcina',
  'tovima.components.FindingItem.findingDueDate': 'Kuze kube: {formattedDate}',
  'tovima.components.FindingItem.notAssigned': 'Akwabelwanga muntu',
  'tovima.components.FindingItem.assignedToYou': 'Kwabelwe wena',

  'tovima.components.Header.back': 'Emuva',
  'tovima.components.Header.filters': 'Izihlungi',
  'tovima.components.Header.options': 'Izinketho',
  'tovima.components.Header.refresh': 'Vuselela',

  'tovima.containers.TezkViewScreen.owner': 'Umnikazi',
  'tovima.containers.TezkViewScreen.coach': 'Umqeqeshi',
  'tovima.containers.TezkViewScreen.collaborator': 'Umhlanganyeli',
  'tovima.containers.TezkViewScreen.addTeam': 'Engeza ithimba',
  'tovima.components.ItemHeader.menu': 'Imenyu',

  'tovima.components.MediaStrip.add': 'Engeza isithombe',
  'tovima.components.MediaStrip.photo': 'Isithombe {number}',

  'tovima.components.NotFoundComponent.title': 'Akukho lutho lapha',
  'tovima.components.NotFoundComponent.content': 'Lokhu okufunayo kususiwe',

  'tovima.components.PhotoEditor.done': 'Kwenziwe',
  'tovima.components.PhotoEditor.freeShape': 'Ngokuthanda',
  'tovima.components.PhotoEditor.mirror': 'Isibuko',
  'tovima.components.PhotoEditor.reset': 'Setha kabusha',
  'tovima.components.PhotoEditor.turn': 'Zungezisa',
  'tovima.components.PhotoEditor.draw': 'Dweba',
  'tovima.components.PhotoEditor.undo': 'Hlehlisa',
  'tovima.components.PhotoEditor.red': 'Okubomvu',
  'tovima.components.PhotoEditor.yellow': 'Okuphuzi',
  'tovima.components.PhotoEditor.blue': 'Okuluhlaza okwesibhakabhaka',
  'tovima.components.PhotoEditor.white': 'Okumhlophe',
  'tovima.components.PhotoEditor.black': 'Okumnyama',

  'tovima.components.Picker.doneLabel': 'Kwenziwe',
  'tovima.components.Picker.placeholder': 'Khetha...',

  'tovima.components.RefreshButton.refresh': 'Vuselela',

  'tovima.components.RoutineItem.creationDateLabel': 'Iqalile: {humanizedDate}',
  'tovima.components.RoutineItem.completionDateLabel': 'Iqediwe: {humanizedDate}',
  'tovima.components.RoutineItem.noTypeLabel': 'Alukho uhlobo',

  'tovima.components.SearchBar.clear': 'Sula ukusesha',
  'tovima.components.SearchBar.filters': 'Izihlungi',

  'tovima.containers.SyncStatusBadge.errorTitle': 'Kukhona okungahambanga kahle',
  'tovima.containers.SyncStatusBadge.errorMessage':
    'Ukuthumela kwehlulekile.\n\nImininingwane: {details}',
  'tovima.containers.SyncStatusBadge.goesOnMessage': 'Uhlelo luyaqhubeka nokuzama ngokwalo.',
  'tovima.containers.SyncStatusBadge.retryButton': 'Zama futhi',
  'tovima.containers.SyncStatusBadge.cancelButton': 'Khansela',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationTitle': 'Akukathunyelwa',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationMessage':
    'Bekungekho i-inthanethi, ngakho lokhu kulondolozwe kudivayisi yakho.\n\nKuzothunyelwa uma i-inthanethi isihamba kahle, bese ukwazi ukwabelana ngakho nethimba lakho.',

  'tovima.containers.TeamListScreen.TeamListItem.members':
    '{number, plural, =1 {ilungu elingu-1} other {amalungu angu-#}}',
  'tovima.containers.TeamListScreen.TeamListItem.leader': 'Umholi',

  'tovima.components.TeskFeedCard.like': 'Ngiyathanda, {total}',
  'tovima.components.TeskFeedCard.comments': 'Amazwana, {total}',
  'tovima.components.TeskFeedCard.share': 'Yabelana, {total}',

  'tovima.components.NotLoaded.title': 'Lokhu akulayishekanga',
  'tovima.components.NotLoaded.offline': 'Xhuma ifoni yakho ku-inthanethi bese uzama futhi.',
  'tovima.components.NotLoaded.retry': 'Zama futhi',
  'tovima.components.TeskOfflineState.title': 'I-Tesk ayilayishekanga',
  'tovima.components.TeskOfflineState.message':
    'I-inthanethi ihamba kancane noma ayikho.\nZama futhi kamuva.',

  'tovima.components.TranslatedContentIndicator.translatedTitle':
    'Kuhunyushiwe. Ulimi lokuqala: {language}',

  'tovima.components.commentCard.translateComment': 'Humusha amazwana',
  'tovima.components.commentCard.seeOriginal': 'Bona awokuqala ({lang})',
  'tovima.components.commentCard.replyButton': 'Phendula',

  'tovima.hocs.withDiscardChangesConfirmation.discardChanges': 'Lahla izinguquko',
  'tovima.hocs.withDiscardChangesConfirmation.discardMessage':
    'Izinguquko zakho zakamuva zizolahleka. Ngeke usakwazi ukuzibuyisa.',
  'tovima.hocs.withDiscardChangesConfirmation.saveChangesOptions': 'Londoloza uvale',

  'tovima.hocs.withImagePicking.errorTitle': 'Isithombe asithathekanga',
  'tovima.hocs.withImagePicking.errorMessage': 'Zama futhi.',
  'tovima.hocs.withImagePicking.errorPickingImageTitle': 'Isithombe segalari asivulekanga',
  'tovima.hocs.withImagePicking.errorPickingImageMessage': 'Umlayezo: {errorMessage}',
  'tovima.hocs.withImagePicking.deleteConfirmationTitle': 'Susa isithombe?',
  'tovima.hocs.withImagePicking.deleteConfirmationMessage':
    'Uqinisekile ukuthi ufuna ukususa lesi sithombe?',
  'tovima.hocs.withImagePicking.deleteButton': 'Susa',
  'tovima.hocs.withImagePicking.cancelButton': 'Khansela',

  'tovima.hocs.withImagesManagement.errorTitle': 'Isithombe asithathekanga',
  'tovima.hocs.withImagesManagement.errorMessage': 'Zama futhi.',
  'tovima.hocs.withImagesManagement.errorPickingImageTitle': 'Isithombe segalari asivulekanga',
  'tovima.hocs.withImagesManagement.errorPickingImageMessage': 'Imininingwane: {errorMessage}',
  'tovima.hocs.withImagesManagement.errorImageSizeMessage':
    'Isithombe osikhethile singaphezu kuka-{maxImageSize} MB.\nKhetha esinye.',
  'tovima.hocs.withImagesManagement.deleteConfirmationTitle': 'Susa isithombe?',
  'tovima.hocs.withImagesManagement.deleteConfirmationMessage':
    'Uqinisekile ukuthi ufuna ukususa lesi sithombe?',
  'tovima.hocs.withImagesManagement.deleteButton': 'Susa',
  'tovima.hocs.withImagesManagement.cancelButton': 'Khansela',
  'tovima.hocs.withImagesManagement.takePhoto': 'Thatha isithombe',
  'tovima.hocs.withImagesManagement.selectFromGallery': 'Khetha egalari',

  'tovima.containers.AccountLocation.businessUnitLabel': 'Iyunithi yebhizinisi',
  'tovima.containers.AccountLocation.countryLabel': 'Izwe',
  'tovima.containers.AccountLocation.siteLabel': 'Isayithi',
  'tovima.containers.AccountLocation.continueButton': 'Qhubeka',

  'tovima.containers.AccountSelector.noResults': 'Akutholakalanga muntu',
  'tovima.containers.AccountSelector.searchTermNoResult':
    'Akutholakalanga lutho ngo-“{searchInputText}”.',
  'tovima.containers.AccountSelector.inactiveUsersMessage':
    'Kulabo obakhethile kukhona ongakaqali ukusebenzisa i-akhawunti yakhe ye-Mendu. Mmeme ajoyine.',
  'tovima.containers.AccountSelector.inactiveUsersTitle': 'Abangakaqali: ',
  'tovima.containers.AccountSelector.inactiveUsersActionClose': 'Vala',
  'tovima.containers.AccountSelector.teamBannnerMessage':
    'Ubona amalungu ethimba “{teamName}”. Uma ufuna omunye umuntu, sesha igama lakhe ngenhla.',

  'tovima.containers.AddTeskTeam.coach': 'Umqeqeshi',
  'tovima.containers.AddTeskTeam.collaborator': 'Umhlanganyeli',
  'tovima.containers.AddTeskTeam.title': 'Ithimba',
  'tovima.containers.AddTeskTeam.mainAction': 'Londoloza',
  'tovima.containers.AddTeskTeam.searchInputPlaceholder': 'Bhala igama noma i-imeyili',
  'tovima.containers.AddTeskTeam.coachLoadBalance':
    'Uqeqesha {currentLoad} {maxLoad, plural, =0 {tesks} one {of # tesk} other {of # tesks}}',
  'tovima.containers.AddTeskTeam.collaboratorLimitMessage':
    'Ungengeza abahlanganyeli abangu-5 kuphela',
  'tovima.containers.AddTeskTeam.noResults': 'Akutholakalanga muntu',
  'tovima.containers.AddTeskTeam.searchTermNoResult': 'Akutholakalanga lutho ngo-“{searchTerm}”.',
  'tovima.containers.AddTeskTeam.inactiveUsersMessage':
    'Kulabo obakhethile kukhona ongakaqali ukusebenzisa i-akhawunti yakhe ye-Mendu. Mmeme ajoyine.',
  'tovima.containers.AddTeskTeam.inactiveUsersTitle': 'Abangakaqali: ',
  'tovima.containers.AddTeskTeam.inactiveUsersActionClose': 'Vala',
  'tovima.containers.AddTeskTeam.showingTeamMembersMessage':
    'Uhlu luqala ngamalungu ethimba lakho. Uma ufuna omunye umuntu, sesha igama lakhe.',
  'tovima.containers.AddTeskTeam.showingTeamMembersActionClose': 'Kulungile',

  'tovima.containers.Camera.errorTakingPhotoTitle': 'Isithombe asithathekanga',
  'tovima.containers.Camera.tryAgainMessage': 'Zama futhi.',
  'tovima.containers.Camera.errorPermissionTitle':
    'Sidinga imvume yakho ukuze sithathe futhi silondoloze izithombe',
  'tovima.containers.Camera.flash':
    'Ifuleshi: {flashMode, select, on {ivuliwe} off {ivaliwe} other {iyazenzakalela}}',
  'tovima.containers.Camera.switchCamera': 'Shintsha ikhamera',

  'tovima.containers.ChallengeFormScreen.createTitle': 'Inselele entsha',
  'tovima.containers.ChallengeFormScreen.create': 'Dala',
  'tovima.containers.ChallengeFormScreen.editTitle': 'Shintsha inselele',
  'tovima.containers.ChallengeFormScreen.edit': 'Londoloza',
  'tovima.containers.ChallengeFormScreen.save': 'Londoloza',
  'tovima.containers.ChallengeFormScreen.attributes': 'Indawo',
  'tovima.containers.ChallengeFormScreen.tags': 'Amathegi',
  'tovima.containers.ChallengeFormScreen.challengeName': 'Igama',
  'tovima.containers.ChallengeFormScreen.category': 'Isigaba',
  'tovima.containers.ChallengeFormScreen.objective': 'Inhloso',
  'tovima.containers.ChallengeFormScreen.kpi': 'KPI',
  'tovima.containers.ChallengeFormScreen.startDate': 'Usuku lokuqala',
  'tovima.containers.ChallengeFormScreen.finishDate': 'Usuku lokuphela',
  'tovima.containers.ChallengeFormScreen.description': 'Incazelo',
  'tovima.containers.ChallengeFormScreen.addRewards': 'Engeza imiklomelo',
  'tovima.containers.ChallengeFormScreen.rewards': 'Imiklomelo',
  'tovima.containers.ChallengeFormScreen.attributesCounter':
    '{attributeName}{attributesCount, plural, =1 {} other {, and {attributesCountMinusOne} more}}',
  'tovima.containers.ChallengeFormScreen.creatingChallenge': 'Inselele yakho iyadalwa',
  'tovima.containers.ChallengeFormScreen.updatingChallenge': 'Inselele yakho iyalondolozwa',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesText1':
    'Azikho izinhloso okwamanje. Zengeze ku-Web App, ezilungiselelweni zenhlangano yakho.',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesLabelText': 'Inhloso',
  'tovima.containers.ChallengeFormScreen.invalidCharacterError':
    'Susa uphawu “{invalidCharacter}” ukuze uqhubeke',

  'tovima.containers.ChallengeSettingsLocation.applyButton': 'Sebenzisa',

  'tovima.containers.ChallengeSettingsTags.applyButton': 'Sebenzisa',

  'tovima.containers.ChallengeCommentsList.noCommentsFoundTitle': 'Le nselele ayinamazwana',

  'tovima.containers.ChallengeInfo.status.active': 'Iyaqhubeka',
  'tovima.containers.ChallengeInfo.status.startsSoon': 'Izoqala maduze',
  'tovima.containers.ChallengeInfo.status.closed': 'Iphelile',
  'tovima.containers.ChallengeInfo.startDate': 'Usuku lokuqala',
  'tovima.containers.ChallengeInfo.finishDate': 'Usuku lokuphela',
  'tovima.containers.ChallengeInfo.description': 'Incazelo',
  'tovima.containers.ChallengeInfo.owner': 'Umnikazi',
  'tovima.containers.ChallengeInfo.kpi': 'KPI',
  'tovima.containers.ChallengeInfo.category': 'Isigaba',
  'tovima.containers.ChallengeInfo.objective': 'Inhloso',
  'tovima.containers.ChallengeInfo.location': 'Indawo',
  'tovima.containers.ChallengeInfo.tags': 'Amathegi',
  'tovima.containers.ChallengeInfo.rewards': 'Imiklomelo',

  'tovima.containers.ChallengesTeskList.emptyStateTitle': 'Le nselele ayinawo ama-Tesk',

  'tovima.containers.ChallengeViewScreen.edit': 'Shintsha',
  'tovima.containers.ChallengeViewScreen.tesks': 'Ama-Tesk',
  'tovima.containers.ChallengeViewScreen.comments': 'Amazwana',
  'tovima.containers.ChallengeViewScreen.info': 'Ulwazi',
  'tovima.containers.ChallengeViewScreen.delete': 'Susa',
  'tovima.containers.ChallengeViewScreen.cancel': 'Khansela',
  'tovima.containers.ChallengeViewScreen.addNewTesk': 'Engeza i-Tesk entsha',
  'tovima.containers.ChallengeViewScreen.isDeleting': 'Inselele yakho iyasuswa',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationTitle': 'Susa inselele?',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationMessage':
    'Uqinisekile ukuthi ufuna ukususa le nselele?',
  'tovima.containers.ChallengeViewScreen.noChallenge': 'Azikho izinselele lapha.',
  'tovima.containers.ChallengeViewScreen.challengeHasBeenRemoved': 'Inselele oyifunayo isusiwe.',

  'tovima.containers.ConfirmAccountLocationScreen.headerTitle':
    'Qinisekisa indawo yakho ukuze uqhubeke ne-Mendu',
  'tovima.containers.ConfirmAccountLocationScreen.logout': 'Phuma',

  'tovima.containers.ConnectivityIndicator.offlineTitle': 'Ayikho i-inthanethi',

  'tovima.containers.CreateImprovementIdeaScreen.title': 'Umbono omusha',
  'tovima.containers.CreateImprovementIdeaScreen.createButton': 'Dala',
  'tovima.containers.CreateImprovementIdeaScreen.placeholder': 'Isihloko sombono wakho',

  'tovima.containers.CreateQuickAction.title': 'Isenzo esisha',
  'tovima.containers.CreateQuickAction.createButton': 'Dala',
  'tovima.containers.CreateTesk.titleMissing': 'Isihloko asikho.',
  'tovima.containers.CreateQuickAction.placeholder': 'Isihloko sesenzo sakho',

  'tovima.components.InputFinancial.status.monthlyLabel': 'ngenyanga',

  'tovima.containers.ProfileLocationsScreen.applyButton': 'Sebenzisa',

  'tovima.Profile.EditPersonalInformation.title': 'Imininingwane yakho',
  'tovima.Profile.EditPersonalInformation.save': 'Londoloza',
  'tovima.Profile.EditPersonalInformation.firstNameLabel': 'Igama',
  'tovima.Profile.EditPersonalInformation.firstNamePlaceholder': 'Thandeka',
  'tovima.Profile.EditPersonalInformation.lastNameLabel': 'Isibongo',
  'tovima.Profile.EditPersonalInformation.lastNamePlaceholder': 'Dlamini',
  'tovima.Profile.EditPersonalInformation.nicknameLabel': 'Isidlaliso',
  'tovima.Profile.EditPersonalInformation.nicknamePlaceholder': 'Thandi',
  'tovima.Profile.EditPersonalInformation.emailLabel': 'I-imeyili',
  'tovima.Profile.EditPersonalInformation.jobPositionLabel': 'Isikhundla',
  'tovima.Profile.EditPersonalInformation.jobPositionPlaceholder': 'Umphathi wokuhlanganisa',
  'tovima.Profile.EditPersonalInformation.employeIdLabel': 'Inombolo yomsebenzi',
  'tovima.Profile.EditPersonalInformation.employeeIdPlaceholder': '153682',
  'tovima.Profile.EditPersonalInformation.locationLabel': 'Indawo',
  'tovima.Profile.EditPersonalInformation.tagsLabel': 'Amathegi',
  'tovima.Profile.EditPersonalInformation.requiredField': 'Kufanele ugcwalise lapha.',
  'tovima.Profile.EditPersonalInformation.invalidCharacterError':
    'Susa uphawu “{invalidCharacter}” ukuze uqhubeke',

  'tovima.containers.ProfileTags.applyButton': 'Sebenzisa',

  'tovima.containers.Profile.EditSkills.editSkills': 'Shintsha amakhono',
  'tovima.containers.Profile.EditSkills.save': 'Londoloza',
  'tovima.containers.Profile.EditSkills.addANewSkill': 'Engeza ikhono elisha',
  'tovima.containers.Profile.EditSkills.addButton': 'Engeza',
  'tovima.containers.Profile.EditSkills.skillAlreadyExists': 'Leli khono selikhona',
  'tovima.containers.Profile.EditSkills.invalidCharacterError':
    'Susa uphawu “{invalidCharacter}” ukuze uqhubeke',

  'tovima.components.EditTextProperty.invalidCharacterError':
    'Susa uphawu “{invalidCharacter}” ukuze uqhubeke',

  'tovima.containers.TeskCard.challengeStarts': 'Iqala {formattedDate}',
  'tovima.containers.TeskCard.challengeEnds': 'Iphela {formattedDate}',
  'tovima.containers.TeskCard.challengeClosed': 'Iphele {formattedDate}',
  'tovima.containers.TeskCard.tesk': '{tesksQty, plural, other {Ama-Tesk: #}}',

  'tovima.containers.ExplorerScreen.tesksTabTitle': 'Ama-Tesk',
  'tovima.containers.ExplorerScreen.challengesTabTitle': 'Izinselele',
  'tovima.containers.ExplorerScreen.usersTabTitle': 'Abantu',

  'tovima.containers.ExplorerScreen.ListEmptyState.title': 'Akukabi nalutho',
  'tovima.containers.ExplorerScreen.ListEmptyState.message':
    'Qala ngokudala i-Tesk noma ngokubamba iqhaza enseleleni',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchTitle': 'Uxolo! Akutholakalanga lutho',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchMessage':
    'Zama ukusesha ngamanye amagama',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineTitle': 'Uxolo! Akutholakalanga lutho',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineMessage':
    'Akutholakalanga lutho kulokho okulondolozwe efonini.\nXhuma ifoni yakho ku-inthanethi bese uzama futhi.',

  'tovima.containers.FilterTeskScreen.filtersTabTitle': 'Izihlungi',
  'tovima.containers.FilterTeskScreen.groupsTabTitle': 'Amaqembu',
  'tovima.containers.FilterTeskScreen.header.apply': 'Sebenzisa',

  'tovima.containers.FilterTeskScreen.GroupRow.details': 'Imininingwane: {title}',

  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateTitle': 'Akukho lutho lapha...',
  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateText': 'Awekho amaqembu',
  'tovima.containers.FilterTeskScreen.GroupsTab.alreadySelectedFilter':
    'Uma ukhetha iqembu, izihlungi obuzikhethile ziyasuswa bese uhlu lwama-Tesk lushintsha.',

  'tovima.containers.FilterTeskScreen.WarningBanner.close': 'Vala',

  'tovima.containers.FilterTeskScreen.FiltersTab.group': 'Iqembu',
  'tovima.containers.FilterTeskScreen.FiltersTab.myTeams': 'Amathimba ami',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType': 'Uhlobo lwe-Tesk',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.improvementIdea': 'Umbono wokuthuthukisa',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.quickAction': 'Isenzo esisheshayo',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.all': 'Konke',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition': 'Isimo',
  'tovima.containers.FilterTeskScreen.FiltersTab.category': 'Isigaba',
  'tovima.containers.FilterTeskScreen.FiltersTab.myrole': 'Indima yami',
  'tovima.containers.FilterTeskScreen.FiltersTab.area': 'Isigceme',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.inprogress': 'Kuyaqhubeka',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.readytoimplement': 'Akwenziwanga',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.learned': 'Kufundiwe',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.completed': 'Kuqediwe',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.mytesks': 'Umnikazi',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.coaching': 'Umqeqeshi',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.collaborate': 'Umhlanganyeli',
  'tovima.containers.FilterTeskScreen.FiltersTab.alreadySelectedGroup':
    'Uma ukhetha isihlungi, iqembu obulikhethile liyasuswa bese uhlu lwama-Tesk lushintsha.',

  'tovima.containers.FindingScreen.AddressFindingScreen.whatDidYouDo': 'Wenzeni?',
  'tovima.containers.FindingScreen.AddressFindingScreen.addressFinding': 'Xazulula okutholakele',
  'tovima.containers.FindingScreen.AddressFindingScreen.markAsResolved': 'Maka ukuthi kuxazululiwe',
  'tovima.containers.FindingScreen.AddressFindingScreen.syncPending':
    'Lokhu okutholakele kufanele kuthunyelwe kuqala, bese umaka ukuthi kuxazululiwe.',
  'tovima.containers.FindingScreen.AddressFindingScreen.creatingTesk': 'I-Tesk yakho iyadalwa...',
  'tovima.containers.FindingScreen.AddressFindingScreen.invalidCharacterError':
    'Susa uphawu “{invalidCharacter}” ukuze uqhubeke',

  'tovima.containers.FindingAssigneesScreen.accountsLimitMessage':
    'Ungengeza abantu abangu-{limit} kuphela',

  'tovima.containers.FindingScreen.EditFindingScreen.editFinding': 'Shintsha',
  'tovima.containers.FindingScreen.EditFindingScreen.situation': 'Igama lokutholakele',
  'tovima.containers.FindingScreen.EditFindingScreen.selectOption': 'Khetha ababelwe',
  'tovima.containers.FindingScreen.EditFindingScreen.resolutionFlow': 'Indlela yokuxazulula',
  'tovima.containers.FindingScreen.EditFindingScreen.invalidCharacterError':
    'Susa uphawu “{invalidCharacter}” ukuze uqhubeke',
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundTitle':
    'Okutholakele kushintshile',
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundMessage':
    'Lokhu okufunayo kuthunyelwe, imininingwane ayisekho lapha.',

  'tovima.containers.FindingScreen.OfflineAlert.alertDescription':
    'Hawu, i-inthanethi inqamukile.\nOkunye kungase kungasebenzi.',
  'tovima.containers.FindingScreen.OfflineAlert.learnMore': 'Funda kabanzi',

  'tovima.containers.FindingScreen.deleteFindingConfirmationTitle': 'Susa okutholakele?',
  'tovima.containers.FindingScreen.deleteFindingConfirmationMessage':
    'Kuzosuswa khona manje. Ngeke usakwazi ukukubuyisa.',
  'tovima.containers.FindingScreen.completedAlertText':
    'Lokhu okutholakele sekuxazululiwe. Thepha lapha ubone umphumela.',
  'tovima.containers.FindingScreen.inProgressAlertText':
    'Lokhu okutholakele kusaxazululwa. Thepha lapha ubone ukuthi kuhamba kanjani.',
  'tovima.containers.FindingScreen.findingNotFoundTitle': 'Okutholakele kushintshile',
  'tovima.containers.FindingScreen.findingNotFoundMessage':
    'Lokhu okufunayo kuthunyelwe, imininingwane ayisekho lapha.',
  'tovima.containers.FindingScreen.creatingTesk': 'I-Tesk yakho iyadalwa...',

  'tovima.containers.FindingsToAddress.title': 'Okumele kuxazululwe',
  'tovima.containers.FindingsToAddress.emptyStateTitle': 'Konke kwenziwe!',
  'tovima.containers.FindingsToAddress.emptyStateMessage':
    'Akusekho okumele kuxazululwe.\nUbe nosuku oluhle!',

  'tovima.containers.ForgotPasswordScreen.emailOrUsernameTextInputLabel':
    'I-imeyili / Igama lomsebenzisi',
  'tovima.containers.ForgotPasswordScreen.headerTitle': 'Ukhohlwe iphasiwedi',
  'tovima.containers.ForgotPasswordScreen.instructionsMessage':
    'Awunayo iphasiwedi? Sizokuthumelela i-imeyili enemiyalelo yokusetha entsha.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordButtonTitle': 'Setha iphasiwedi entsha',
  'tovima.containers.ForgotPasswordScreen.fieldIsRequired': 'Kuyadingeka',
  'tovima.containers.ForgotPasswordScreen.emailIsInvalid': 'Ikheli le-imeyili alilungile.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordErrorModalTitle':
    'Ukusetha iphasiwedi kwehlulekile.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalTitle': 'Kuphumelele!',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalMessage':
    'Sikuthumelele i-imeyili enemiyalelo yokusetha iphasiwedi entsha.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordDismissModalAction': 'Vala',
  'tovima.containers.ForgotPasswordScreen.The_account_is_not_a_valid_account':
    'Ayikho i-akhawunti enaleli kheli le-imeyili.',

  'tovima.sagas.checkAccountStatus.genericError': 'Kukhona okungahambanga kahle. Zama futhi.',

  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.businessUnits':
    'Iyunithi yebhizinisi',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.countries': 'Izwe',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.sites': 'Isayithi',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.areas': 'Isigceme',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.products': 'Umkhiqizo',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.others': 'Okunye',

  'tovima.containers.HelpScreen.help_title': 'Usizo',
  'tovima.containers.HelpScreen.help_message':
    'Uma unenkinga noma udinga usizo, xoxa nathi noma uvule isikhungo sosizo: sinezimpendulo zemibuzo evamile.',
  'tovima.containers.HelpScreen.helpCenterMessage':
    'Uma unenkinga, vula isikhungo sosizo: sinezimpendulo zemibuzo evamile.',
  'tovima.containers.HelpScreen.help_center': 'Isikhungo sosizo',
  'tovima.containers.HelpScreen.chat': 'Xoxa nabosizo',

  'tovima.containers.TermsOfServiceAlert.termsOfService': 'Imigomo yesevisi',
  'tovima.containers.TermsOfServiceAlert.message': 'Sekuseduze! Ukuze uqale, yamukela:',
  'tovima.containers.TermsOfServiceAlert.ourTermsOfService': 'Imigomo yethu yesevisi',
  'tovima.containers.TermsOfServiceAlert.ourPrivacyPolicy': 'Inqubomgomo yethu yobumfihlo',
  'tovima.containers.TermsOfServiceAlert.yourOrganizationTerms':
    'Imigomo yesevisi yenhlangano yakho',
  'tovima.containers.TermsOfServiceAlert.acceptButton': 'Yamukela',
  'tovima.containers.TermsOfServiceAlert.logOutButton': 'Phuma',

  'tovima.containers.MainScreen.routineCardTitle': 'Izinqubo',
  'tovima.containers.MainScreen.routineCardMessage':
    'Asambe! Sekuyisikhathi sokuqala inqubo entsha ukuze uthole okungenziwa ngcono.',
  'tovima.containers.MainScreen.routineCardAction': 'Iya ezinqubweni',
  'tovima.containers.MainScreen.improvementIdea': 'Umbono wokuthuthukisa',
  'tovima.containers.MainScreen.quickAction': 'Isenzo esisheshayo',
  'tovima.containers.MainScreen.challenge': 'Inselele',
  'tovima.containers.MainScreen.quickActionEmptyState':
    'Bheka nxazonke: zikhona izinto ezingekho endaweni yazo? Kukhona okuyingozi? Asikulungise!',
  'tovima.containers.MainScreen.improvementIdeaEmptyState':
    'Unayo indlela yokwenza umsebenzi wakho ube lula noma ube ngcono? Ukuthuthuka ngo-1% kuqala lapha!',
  'tovima.containers.MainScreen.challengeEmptyState':
    'Usukhathele ukubona inkinga efanayo njalo? Mema ithimba lakho niyixazulule ndawonye!',
  'tovima.containers.MainScreen.validateIdeas': 'Qinisekisa imibono',
  'tovima.containers.MainScreen.validateIdeasDescription':
    'Bheka ukuthi ikhona yini imibono elinde ukuqinisekiswa.',
  'tovima.containers.MainScreen.goToValidations': 'Iya ekuqinisekiseni',
  'tovima.containers.MainScreen.create': 'Dala',
  'tovima.containers.MainScreen.activeChallenges': 'Izinselele eziqhubekayo',
  'tovima.containers.MainScreen.ideasInProgress': 'Ama-Tesk aqhubekayo',
  'tovima.containers.MainScreen.myTeamsInProgressTesks': 'Ama-Tesk aqhubekayo amathimba ami',
  'tovima.containers.MainScreen.offlineTesks': 'Ama-Tesk angakathunyelwa',
  'tovima.containers.MainScreen.findingsToAddress': 'Okumele kuxazululwe',
  'tovima.containers.MainScreen.seeAll': 'Bona konke',
  'tovima.containers.MainScreen.ends': 'iphela',
  'tovima.containers.MainScreen.hello': 'Sawubona, {name}!',
  'tovima.containers.MainScreen.welcomeBack': 'Siyakwamukela futhi!',
  'tovima.containers.MainScreen.headerSubtitle': 'Izenzo zakho zakha isiko. Wenzani namuhla?',
  'tovima.containers.MainScreen.goToProfile': 'Iya kuphrofayela',
  'tovima.containers.MainScreen.addPicture': 'Engeza isithombe sakho',
  'tovima.containers.MainScreen.lastUpdate': 'Ishintshwe',
  'tovima.containers.MainScreen.offlineAlert':
    'Hawu, i-inthanethi inqamukile. Okunye kungase kungasebenzi.',
  'tovima.containers.MainScreen.offlineLearnMore': 'Funda kabanzi',

  'tovima.components.ImageGallery.title': 'Isithombe',
  'tovima.components.ImageGallery.error': 'Isithombe asilayishekanga.',

  'tovima.containers.AdjustTeskScreen.in_progress': 'Kuyaqhubeka',
  'tovima.containers.AdjustTeskScreen.complete': 'Isinyathelo siqediwe',
  'tovima.containers.AdjustTeskScreen.solution_question': 'Siyini isixazululo?',
  'tovima.containers.AdjustTeskScreen.solution_question_placeholder':
    'Yini ezoshintsha ezingeni elimisiwe, endleleni yokusebenza, ohlwini lokuhlola, emklamweni, njll., ukuze lesi sixazululo sihlale?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationLabel': 'Kusadingekani?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationPlaceholder':
    'Bhala ukuthi kungani lesi sixazululo singasetshenziswanga.',
  'tovima.containers.AdjustTeskScreen.save_action': 'Londoloza',
  'tovima.containers.AdjustTeskScreen.missing_fields_validation':
    'Kukhona okungagcwalisiwe. Ukuze uqhubeke, gcwalisa konke esinyathelweni esandulele.',
  'tovima.containers.AdjustTeskScreen.missingFieldsActionValidation': 'Bheka',
  'tovima.containers.AdjustTeskScreen.suggestTitle': 'Phakamisa le-Tesk nakwenye indawo',
  'tovima.containers.AdjustTeskScreen.tagsScreenTitle': 'Enye indawo',
  'tovima.containers.AdjustTeskScreen.completeTeskLabel': 'Maka ukuthi le-Tesk iqediwe',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogTitle': 'Hooray!',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogMessage':
    'Uyiqedile le-Tesk. Ufuna ukwengeza izinzuzo zayo?',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogOkButton': 'Iya ezinzuzweni',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogCloseButton': 'Vala',

  'tovima.containers.CheckTeskScreen.alertTitle': 'Maka ngokuthi “Kufundiwe”?',
  'tovima.containers.CheckTeskScreen.alertMessage':
    'Uma umaka le-Tesk ngokuthi “Kufundiwe”, okubhalwe ezinyathelweni ezilandelayo kuzosulwa. Ufuna ukuqhubeka?',
  'tovima.containers.CheckTeskScreen.alertProceed': 'Qhubeka',
  'tovima.containers.CheckTeskScreen.alertCancel': 'Khansela',
  'tovima.containers.CheckTeskScreen.in_progress': 'Kuyaqhubeka',
  'tovima.containers.CheckTeskScreen.complete': 'Isinyathelo siqediwe',
  'tovima.containers.CheckTeskScreen.experiment_question': 'Ukuzama kusebenzile?',
  'tovima.containers.CheckTeskScreen.learn_question': 'Ufundeni?',
  'tovima.containers.CheckTeskScreen.placeholder':
    'Sifunda uma sehluleka. Yini ongayenza ngokuhlukile ngokuzayo? Yini obungayilindele?',
  'tovima.containers.CheckTeskScreen.missing_fields':
    'Kukhona okungagcwalisiwe. Ukuze uqhubeke, gcwalisa konke esinyathelweni esandulele.',
  'tovima.containers.CheckTeskScreen.missing_fields_action': 'Bheka',
  'tovima.containers.CheckTeskScreen.finish_action': 'Qeda i-Tesk',
  'tovima.containers.CheckTeskScreen.modal_title': 'Manje wazi okuningi',
  'tovima.containers.CheckTeskScreen.modal_message':
    'Ukuzama akusebenzanga, kodwa namuhla sifunde okusha.\n\nUfuna ukudala i-Tesk entsha?',
  'tovima.containers.CheckTeskScreen.button_yes': 'Yebo',
  'tovima.containers.CheckTeskScreen.button_no': 'Cha',
  'tovima.containers.CheckTeskScreen.save': 'Londoloza',

  'tovima.containers.DoTeskScreen.labelInProgress': 'Kuyaqhubeka',
  'tovima.containers.DoTeskScreen.labelComplete': 'Isinyathelo siqediwe',
  'tovima.containers.DoTeskScreen.title': 'Wenzeni?',
  'tovima.containers.DoTeskScreen.missingFieldsMessage':
    'Ukuze uqale lesi sinyathelo se-Tesk, engeza umqeqeshi.',
  'tovima.containers.DoTeskScreen.missingFieldsAction': 'Engeza umqeqeshi',
  'tovima.containers.DoTeskScreen.missingFieldsActionValidation': 'Bheka',
  'tovima.containers.DoTeskScreen.save': 'Londoloza',
  'tovima.containers.DoTeskScreen.placeholder':
    'Zama into encane ukuze ubone ukuthi umbono wakho, noma ingxenye yawo, uyasebenza yini. Ungakwazi ukwenza isibonelo esilula kakhulu? Ukuzama kushibhile kunokuhlaziya!',
  'tovima.containers.DoTeskScreen.missing_fields_validation':
    'Kukhona okungagcwalisiwe. Ukuze uqhubeke, gcwalisa konke esinyathelweni esandulele.',

  'tovima.containers.TezkViewScreen.plan.problem': 'Iyini inkinga?',
  'tovima.containers.TezkViewScreen.plan.problemPlaceholder':
    'Chaza kafushane nangokucacile inkinga okumele ithimba liyixazulule. Inkinga echazwe kahle isicishe yaxazululeka',
  'tovima.containers.TezkViewScreen.plan.idea': 'Uyini umbono?',
  'tovima.containers.TezkViewScreen.plan.ideaPlaceholder':
    'Ungayinciphisa, uyiqede noma uyivimbele kanjani inkinga? Ungayisusa imbangela yayo? Yisiphi isinyathelo sokuqala esihle?',
  'tovima.containers.TezkViewScreen.plan.result': 'Ulindeleni?',
  'tovima.containers.TezkViewScreen.plan.resultPlaceholder':
    'Ulindele ukuthi kwenzekeni uma umbono wakho usetshenziswa? Chaza inzuzo noma ukuthuthuka ongakuthola. Ungakubeka ngezinombolo?',
  'tovima.containers.TezkViewScreen.plan.inProgress': 'Kuyaqhubeka',
  'tovima.containers.TezkViewScreen.plan.complete': 'Isinyathelo siqediwe',
  'tovima.containers.TezkViewScreen.plan.category': 'Khetha izigaba',
  'tovima.containers.TezkViewScreen.plan.categoryScreenTitle': 'Isigaba',
  'tovima.containers.TezkViewScreen.plan.next': 'Qhubeka',
  'tovima.containers.TezkViewScreen.plan.save': 'Londoloza',

  'tovima.containers.ImprovementIdeaViewScreen.review.optionalStage': 'Akuphoqelekile',
  'tovima.containers.ImprovementIdeaViewScreen.review.stageComplete': 'Isinyathelo siqediwe',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetaryDescription':
    '{amount} {currency} ngenyanga',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetarySuffix':
    '{currency} ngenyanga',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionTitle': 'Kongiwe malini?',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionLabel': 'Kongiwe malini?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCostReductionTitle': 'Imali eyongiwe',
  'tovima.containers.ImprovementIdeaViewScreen.review.revenueTitle': 'Kungene malini?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueLabel': 'Cishe kungene malini?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueTitle': 'Imali engenayo',
  'tovima.containers.ImprovementIdeaViewScreen.review.investmentTitle': 'Kufakwe malini?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentLabel': 'Kufakwe malini?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentTitle': 'Imali efakiwe',
  'tovima.containers.ImprovementIdeaViewScreen.review.estimationExplanationTitle':
    'Uzilinganisele kanjani izinzuzo?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationPlaceholder':
    'Isibonelo, chaza konke okuhle okwenzekile, noma ukuthi bekungaba ngcono kanjani.',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationTitle':
    'Isilinganiso senzuzo',
  'tovima.containers.ImprovementIdeaViewScreen.review.categoriesTitle':
    'Lokhu kuzoyisiza kanjani inkampani?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCategoriesTitle': 'Izinzuzo',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionTitle': 'Isikhathi esongiwe',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionLabel':
    'Wonge isikhathi esingakanani?',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedTitle': 'Isikhathi esifakiwe',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedLabel':
    'Usebenzise isikhathi esingakanani?',

  'tovima.containers.TezkViewScreen.teskSettings': 'Mayelana',
  'tovima.containers.TezkViewScreen.share': 'Yabelana',
  'tovima.containers.TezkViewScreen.addToChallenge': 'Engeza enseleleni',
  'tovima.containers.TezkViewScreen.comments': 'Amazwana',
  'tovima.containers.TezkViewScreen.notes': 'Amanothi',
  'tovima.containers.TezkViewScreen.validate': 'Qinisekisa',
  'tovima.containers.TezkViewScreen.delete': 'Susa',
  'tovima.containers.TezkViewScreen.plan': '{context, select, pdca {Hlela} mendu {Chaza}}',
  'tovima.containers.TezkViewScreen.do': '{context, select, pdca {Yenza} mendu {Zama}}',
  'tovima.containers.TezkViewScreen.check': '{context, select, pdca {Hlola} mendu {Hlola}}',
  'tovima.containers.TezkViewScreen.adjust': '{context, select, pdca {Lungisa} mendu {Nweba}}',
  'tovima.containers.TezkViewScreen.review': 'Izinzuzo',
  'tovima.containers.TezkViewScreen.points':
    '{points, plural, =1 {iphuzu elingu-1} other {amaphuzu angu-#}}',
  'tovima.containers.TezkViewScreen.improvementIdea': 'Umbono wokuthuthukisa',
  'tovima.containers.TezkViewScreen.title': 'Susa i-Tesk?',
  'tovima.containers.TezkViewScreen.message':
    'Uqinisekile ukuthi ufuna ukususa le-Tesk? Ngeke usakwazi ukuyibuyisa.',
  'tovima.containers.TezkViewScreen.deleteButton': 'Susa',
  'tovima.containers.TezkViewScreen.cancelButton': 'Khansela',
  'tovima.containers.TezkViewScreen.deleteError': 'I-Tesk yakho ayisusekanga.',
  'tovima.containers.TezkViewScreen.unsyncContentAlert':
    'Kukhona okungakathunyelwa. Izinguquko zizothunyelwa uma usune-inthanethi.',
  'tovima.containers.TezkViewScreen.understoodUnsyncContentAlert': 'Kulungile',
  'tovima.containers.TezkViewScreen.notFoundTeskTitle': 'Awekho ama-Tesk lapha',
  'tovima.containers.TezkViewScreen.notFoundTeskMessage': 'I-Tesk oyifunayo isusiwe.',
  'tovima.containers.TezkViewScreen.teskFromFindingMessage':
    'Asisebenzise leli thuba lokuthuthukisa: siqonde inkinga, sizame izixazululo, sifunde kukho.',
  'tovima.containers.TezkViewScreen.translatingTesk': 'Umbono uyahunyushwa...',
  'tovima.containers.TezkViewScreen.loadingTesk': 'Umbono uyalayishwa...',

  'tovima.profileScreen.Account.language': 'Ulimi',
  'tovima.profileScreen.Account.save': 'Londoloza',
  'tovima.profileScreen.Account.changingLangMessage': 'Ulimi luyashintshwa...',

  'tovima.containers.LocationScreen.businessUnit': 'Iyunithi yebhizinisi',
  'tovima.containers.LocationScreen.country': 'Izwe',
  'tovima.containers.LocationScreen.mainAction': 'Londoloza',
  'tovima.containers.LocationScreen.missingFieldsMessage':
    'Kufanele ugcwalise konke ngendawo. Gcwalisa okusele.',
  'tovima.containers.LocationScreen.missingFieldsTitle': 'Okungagcwalisiwe:',
  'tovima.containers.LocationScreen.site': 'Isayithi',
  'tovima.containers.LocationScreen.title': 'Indawo',
  'tovima.containers.LocationScreen.attributesCounter':
    '{attributeName}{attributesCount, plural, =1 {} other { nokunye okungu-{attributesCountMinusOne}}}',
  'tovima.containers.LocationScreen.applyButton': 'Sebenzisa',

  'tovima.containers.LoginScreen.headerTitle': 'Ngena',
  'tovima.containers.LoginScreen.emailOrUsernameTextInputLabel': 'I-imeyili / Igama lomsebenzisi',
  'tovima.containers.LoginScreen.continueButton': 'Qhubeka',
  'tovima.containers.LoginScreen.loadingLabel': 'Iyalayisha...',
  'tovima.containers.LoginScreen.fieldIsRequired': 'Kufanele ugcwalise lapha',
  'tovima.containers.LoginScreen.emailOrUsernameIsInvalid':
    'I-imeyili noma igama lomsebenzisi akulungile',
  'tovima.containers.LoginScreen.alternativeLoginsLabel': 'noma sebenzisa',
  'tovima.containers.LoginScreen.continueWithGoogle': 'Google',
  'tovima.containers.LoginScreen.continueWithMicrosoft': 'Microsoft',
  'tovima.containers.LoginScreen.auth0Button': 'Ngena nge-SSO',
  'tovima.containers.LoginScreen.helpButtonMessage': 'Udinga usizo?',

  'tovima.containers.MediaManagementScreen.title': 'Engeza izithombe',
  'tovima.containers.MediaManagementScreen.description':
    'Ungengeza {maxImages, plural, =1 {isithombe esisodwa} other {izithombe ezifika ku-#}}.',
  'tovima.containers.MediaManagementScreen.saveButton': 'Londoloza',

  'tovima.containers.NotesScreen.inputPlaceholder': 'Bhala amanothi akho lapha',
  'tovima.containers.NotesScreen.invalidCharacterError':
    'Susa uphawu “{invalidCharacter}” ukuze uqhubeke',
  'tovima.containers.NotesScreen.inputPlaceholderReadOnly': 'Awekho amanothi',

  'tovima.containers.NotificationsScreen.title': 'Izaziso',
  'tovima.containers.NotificationsScreen.noNotifications': 'Azikabi khona izaziso',
  'tovima.containers.NotificationsScreen.stayTuned': 'Izaziso ngomsebenzi wakho zizovela lapha',
  'tovima.containers.NotificationsScreen.offlineStateTitle': 'Akutholakali',
  'tovima.containers.NotificationsScreen.offlineStateMessage':
    'Izaziso zakho azilayisheki ngaphandle kwe-inthanethi.\nZama futhi uma i-inthanethi isihamba kahle.',

  'tovima.components.OfflineInfo.title': 'Ayikho i-inthanethi',
  'tovima.components.OfflineInfo.message':
    'I-inthanethi ihamba kancane noma ayikho. Ezinye izingxenye zivaliwe noma azisebenzi ngokuphelele.\n\nNokho, usengakwazi ukudala ama-Tesk nokubona okulayishiwe kakade.\n\nOkusha okudalayo kuzolondolozwa kudivayisi yakho, kube nophawu olukhombisa ukuthi akukathunyelwa.',

  'tovima.containers.PasswordScreen.headerTitle': 'Ngena',
  'tovima.containers.PasswordScreen.passwordTextInputLabel ': 'Iphasiwedi',
  'tovima.containers.PasswordScreen.fieldIsRequired': 'Iphasiwedi iyadingeka',
  'tovima.containers.PasswordScreen.login': 'Ngena',
  'tovima.containers.PasswordScreen.loading': 'Iyalayisha...',
  'tovima.containers.PasswordScreen.forgottenPassword': 'Ukhohlwe iphasiwedi?',
  'tovima.containers.PasswordScreen.resetPassword': 'Setha entsha',

  'tovima.components.ProblemSolvingScreen.title': 'Ukuxazulula izinkinga akutholakali efonini',
  'tovima.components.ProblemSolvingScreen.content':
    'Ukuze ubone imininingwane, vula i-Web App yethu.',

  'tovima.containers.Profile.About.AboutCard.about': 'Mayelana',
  'tovima.containers.Profile.About.AboutCard.location': 'Indawo',
  'tovima.containers.Profile.About.AboutCard.tags': 'Amathegi',

  'tovima.containers.Profile.About.SkillsCard.skills': 'Amakhono',
  'tovima.containers.Profile.EmptySkills.title': 'Akukho lutho lapha...',
  'tovima.containers.Profile.EmptySkills.message':
    'Awekho amakhono okwamanje.\nWengeze ngenkinobho yokushintsha',
  'tovima.containers.Profile.EmptySkills.messageThirdPerson': 'Awekho amakhono okwamanje.',

  'tovima.containers.Profile.EmptyLatestTesks.title': 'Akukabi nalutho',
  'tovima.containers.Profile.EmptyLatestTesks.message':
    'Qala ngokudala i-Tesk ukuze umsebenzi wakho uvele lapha.',
  'tovima.containers.Profile.EmptyLatestTesks.messageThirdPerson':
    'Awukabi khona umsebenzi walo muntu.',

  'tovima.containers.Profile.Activity.PerformanceCard.title': 'Impumelelo',
  'tovima.containers.Profile.Activity.PerformanceCard.hightlighted': 'Ama-Tesk agqanyisiwe',
  'tovima.containers.Profile.Activity.PerformanceCard.completed': 'Ama-Tesk aqediwe',
  'tovima.containers.Profile.Activity.PerformanceCard.inProgress': 'Ama-Tesk aqhubekayo',

  'tovima.containers.Profile.Activity.lastCompletedTesks': 'Ama-Tesk asanda kuqedwa',
  'tovima.containers.Profile.Activity.recentCollabors': 'Abahlanganyeli bakamuva',

  'tovima.componets.ProfileTeskCard.improvementIdea': 'Umbono wokuthuthukisa',
  'tovima.componets.ProfileTeskCard.quickAction': 'Isenzo esisheshayo',

  'tovima.containers.ProfileScreem.emptyState.title': 'Akukabi nalutho',
  'tovima.containers.ProfileScreem.emptyState.message':
    'Qala ngokudala i-Tesk ukuze umsebenzi wakho uvele lapha',
  'tovima.containers.ProfileScreem.emptyState.messageThirdPerson':
    'Awukabi khona umsebenzi walo muntu',

  'tovima.containers.Profile.takePicture': 'Thatha isithombe',
  'tovima.containers.Profile.selectPicture': 'Khetha isithombe',
  'tovima.containers.Profile.deletePicture': 'Susa isithombe',
  'tovima.containers.Profile.deleteImageConfirmationTitle': 'Susa isithombe sephrofayela?',
  'tovima.containers.Profile.deleteImageConfirmationMessage':
    'Uqinisekile ukuthi ufuna ukususa isithombe sakho sephrofayela?',
  'tovima.containers.Profile.deleteButton': 'Susa',
  'tovima.containers.Profile.cancelButton': 'Khansela',
  'tovima.containers.Profile.changePicture': 'Shintsha isithombe sephrofayela',
  'tovima.containers.Profile.showPicture': 'Isithombe sephrofayela',
  'tovima.containers.Profile.offlineAlert':
    'Ngaphandle kwe-inthanethi, okusha kuphrofayela yakho akulayisheki.',
  'tovima.containers.Profile.offlineAlertThirdPerson':
    'Ngaphandle kwe-inthanethi, okusha kule phrofayela akulayisheki.',
  'tovima.containers.Profile.understoodOfflineAlert': 'Kulungile',
  'tovima.containers.Profile.offlineTitle': 'I-Tesk ayilayishekanga',
  'tovima.containers.Profile.offlineMessage':
    'I-inthanethi ihamba kancane noma ayikho.\nZama futhi kamuva.',
  'tovima.containers.Profile.status.pointsLabel': 'Amaphuzu',
  'tovima.containers.Profile.status.activity': 'Umsebenzi',
  'tovima.containers.Profile.status.myTesks': 'Ama-Tesk',
  'tovima.containers.Profile.status.aboutMe': 'Mayelana',

  'tovima.containers.Profile.status.settings': 'Izilungiselelo',
  'tovima.containers.Profile.status.account': 'I-akhawunti',
  'tovima.containers.Profile.status.about': 'Mayelana nale-app',
  'tovima.containers.Profile.status.legalInformation': 'Ezomthetho',
  'tovima.containers.Profile.status.termsOfService': 'Imigomo yesevisi',
  'tovima.containers.Profile.status.privacyPolicy': 'Inqubomgomo yobumfihlo',
  'tovima.containers.Profile.status.version': 'Inguqulo {version}-build.{buildVersion}',
  'tovima.containers.Profile.status.copyright': '© {year} Mendu. Wonke amalungelo agodliwe.',
  'tovima.containers.Profile.status.changePassword': 'Shintsha iphasiwedi',
  'tovima.containers.Profile.status.language': 'Ulimi',
  'tovima.containers.Profile.status.emailNotifications': 'Izaziso nge-imeyili',
  'tovima.containers.Profile.status.emailNotificationsText':
    'Thola izaziso nge-imeyili ngakho konke okwenzeka esayithini lakho.',
  'tovima.containers.Profile.status.weeklyReport': 'Umbiko weviki',
  'tovima.containers.Profile.status.weeklyReportText':
    'Thola umbiko weviki ngomsebenzi wakho nangokwenzeka esayithini lakho.',
  'tovima.containers.Profile.status.pushNotifications': 'Izaziso kudivayisi',
  'tovima.containers.Profile.status.pushNotificationsText':
    'Thola izaziso kuwo wonke amadivayisi ongene kuwo.',
  'tovima.containers.Profile.status.shareAnalytics': 'Yabelana ngedatha ne-Mendu',
  'tovima.containers.Profile.status.shareAnalyticsText1':
    'Siqoqa ulwazi oluthile ngomsebenzi wakho ukuze senze i-app ibe ngcono.',
  'tovima.containers.Profile.status.shareAnalyticsText2':
    'Uma uvala lokhu, ngeke ukwazi ukuxoxa nabosizo; kuzomele usithumelele i-imeyili.',
  'tovima.containers.Profile.status.newPassword': 'Iphasiwedi entsha',
  'tovima.containers.Profile.status.confirmPassword': 'Qinisekisa iphasiwedi entsha',
  'tovima.containers.Profile.status.security': 'Ukuvikeleka',
  'tovima.containers.Profile.status.passwordNotMatch': 'Amaphasiwedi awafani.',
  'tovima.containers.Profile.status.updatePassword': 'Shintsha iphasiwedi',
  'tovima.containers.Profile.status.passwordUpdateSuccess': 'Iphasiwedi ishintshiwe!',
  'tovima.containers.Profile.status.passwordUpdateError': 'Iphasiwedi ayishintshekanga.',
  'tovima.containers.Profile.status.weak': 'Ibuthaka',
  'tovima.containers.Profile.status.shabby': 'Ayimbi',
  'tovima.containers.Profile.status.strong': 'Iqinile',
  'tovima.containers.Profile.status.excellent': 'Iqine kakhulu!',

  'tovima.containers.QuickActionViewScreenAfterTab.complete': 'Isinyathelo siqediwe',
  'tovima.containers.QuickActionViewScreenAfterTab.inProgress': 'Kuyaqhubeka',
  'tovima.containers.QuickActionViewScreenAfterTab.actionTaken': 'Wenzeni?',
  'tovima.containers.QuickActionViewScreenAfterTab.otherPlaces':
    'Le nkinga ingenzeka nakwenye indawo?',
  'tovima.containers.QuickActionViewScreenAfterTab.whoSolved': 'Ubani oyixazulule?',
  'tovima.containers.QuickActionViewScreenAfterTab.save': 'Londoloza',
  'tovima.containers.QuickActionViewScreenAfterTab.solutionPlaceholder':
    'Bhala ukuthi wenzeni ukuze uxazulule inkinga',
  'tovima.containers.QuickActionViewScreenAfterTab.completeQuickAction': 'Qeda isenzo esisheshayo',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsTitle': 'Okungagcwalisiwe:',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessage':
    'Ukuze uqale lesi sinyathelo, gcwalisa okusele ku-“Ngaphambi”.',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessageAction': 'Bheka',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalTitle': 'Halala!',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalMessage':
    'Uyiqedile le-Tesk. Ufuna ukwengeza izinzuzo zayo?',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalAction': 'Iya ezinzuzweni',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalClose': 'Vala',

  'tovima.containers.QuickActionViewScreenBeforeTab.complete': 'Isinyathelo siqediwe',
  'tovima.containers.QuickActionViewScreenBeforeTab.inProgress': 'Kuyaqhubeka',
  'tovima.containers.QuickActionViewScreenBeforeTab.situation': 'Iyini inkinga?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationEditTitle': 'Iyini inkinga?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationPlaceholder': 'Chaza inkinga',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationMainAction': 'Londoloza',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypes': 'Ubone inkinga yohlobo luni?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesTitle': 'Uhlobo lwenkinga',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesMainAction': 'Londoloza',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsTitle':
    'Lokhu kuzoyisiza kanjani inkampani?',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsEditCategoriesPropertyTitle':
    'Izinzuzo',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsMainAction': 'Londoloza',

  'tovima.containers.QuickActionViewScreenReviewTab.optionalStage': 'Akuphoqelekile',
  'tovima.containers.QuickActionViewScreenReviewTab.stageComplete': 'Isinyathelo siqediwe',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionTitle': 'Kongiwe malini?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReduction': 'Imali eyongiwe',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionLabel': 'Cishe kongiwe malini?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionAccordionTitle':
    'Okongiwe ngenyanga',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionSuffix': '{currency} ngenyanga',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionDescription':
    '{amount} {currency} ngenyanga',
  'tovima.containers.QuickActionViewScreenReviewTab.investment': 'Imali efakiwe',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentTitle': 'Kufakwe malini?',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentAccordionTitle': 'Imali efakiwe',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentLabel': 'Kufakwe malini?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionTitle': 'Isikhathi esongiwe',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionLabel':
    'Wonge isikhathi esingakanani?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedTitle': 'Isikhathi esifakiwe',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedLabel':
    'Usebenzise isikhathi esingakanani?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactTitle':
    'Uwulinganisele kanjani umthelela?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyTitle': 'Umthelela',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyPlaceholder':
    'Chaza ukuthi uwulinganisele kanjani umonakalo obungabangelwa yile nkinga nokuthi ukuyixazulula kugwemeni.',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsTitle':
    'Lokhu kuzoyisiza kanjani inkampani?',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsEditCategoriesPropertyTitle':
    'Izinzuzo',

  'tovima.containers.QuickActionViewScreen.teskSettings': 'Mayelana',
  'tovima.containers.QuickActionViewScreen.comments': 'Amazwana',
  'tovima.containers.QuickActionViewScreen.share': 'Yabelana',
  'tovima.containers.QuickActionViewScreen.addToChallenge': 'Engeza enseleleni',
  'tovima.containers.QuickActionViewScreen.validate': 'Qinisekisa',
  'tovima.containers.QuickActionViewScreen.delete': 'Susa',
  'tovima.containers.QuickActionViewScreen.cancel': 'Khansela',
  'tovima.containers.QuickActionViewScreen.before': 'Ngaphambi',
  'tovima.containers.QuickActionViewScreen.after': 'Ngemva',
  'tovima.containers.QuickActionViewScreen.review': 'Izinzuzo',
  'tovima.containers.QuickActionViewScreen.points':
    '{points, plural, =1 {iphuzu elingu-1} other {amaphuzu angu-#}}',
  'tovima.containers.QuickActionViewScreen.teskType': 'Isenzo esisheshayo',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationTitle': 'Susa isenzo esisheshayo?',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationMessage':
    'Uqinisekile ukuthi ufuna ukususa lesi senzo esisheshayo?',
  'tovima.containers.QuickActionViewScreen.unsyncContentAlert':
    'Kukhona okungakathunyelwa. Izinguquko zizothunyelwa uma usune-inthanethi.',
  'tovima.containers.QuickActionViewScreen.understoodUnsyncContentAlert': 'Kulungile',
  'tovima.containers.QuickActionViewScreen.cretedByFindingTitle': 'Halala!',
  'tovima.containers.QuickActionViewScreen.createdByFindingDescription':
    'Sidale isenzo esisheshayo kulokho okutholile.\n\nSibheke, wengeze imininingwane uma uthanda.',
  'tovima.containers.QuickActionViewScreen.understoodCreatedByFinding': 'Kulungile',
  'tovima.containers.QuickActionViewScreen.notFoundTeskTitle': 'Awekho ama-Tesk lapha',
  'tovima.containers.QuickActionViewScreen.notFoundTeskMessage': 'I-Tesk oyifunayo isusiwe.',
  'tovima.containers.QuickActionViewScreen.translatingTesk': 'Isenzo siyahunyushwa...',
  'tovima.containers.QuickActionViewScreen.loadingTesk': 'Isenzo siyalayishwa...',
  'tovima.containers.QuickActionViewScreen.deletingTesk': 'Isenzo siyasuswa...',
  'tovima.containers.QuickActionViewScreen.editSuggestedTagsTitle': 'Kuphi futhi?',

  'tovima.containers.AccountLocationScreen.headerTitle': 'Qinisekisa indawo yakho',

  'tovima.containers.ResgisterScreen.header': 'Dala i-akhawunti',
  'tovima.containers.ResgisterScreen.emailLabel': 'I-imeyili',
  'tovima.containers.ResgisterScreen.firstNameLabel': 'Igama',
  'tovima.containers.ResgisterScreen.lastNameLabel': 'Isibongo',
  'tovima.containers.ResgisterScreen.passwordLabel': 'Iphasiwedi',
  'tovima.containers.ResgisterScreen.confirmPasswordLabel': 'Qinisekisa iphasiwedi',
  'tovima.containers.ResgisterScreen.loginButton': 'Dala i-akhawunti',
  'tovima.containers.ResgisterScreen.fieldIsRequired': 'Kuyadingeka',
  'tovima.containers.ResgisterScreen.emailIsInvalid': 'Ikheli le-imeyili alilungile.',
  'tovima.containers.ResgisterScreen.passwordTooShort': 'Iphasiwedi imfushane kakhulu.',
  'tovima.containers.ResgisterScreen.passwordDoNotMatch': 'Amaphasiwedi awafani.',
  'tovima.containers.ResgisterScreen.loadingLabel': 'Iyalayisha...',
  'tovima.containers.ResgisterScreen.sendEmailNotifications': 'Ngithumelele izaziso nge-imeyili',
  'tovima.containers.ResgisterScreen.sendWeeklyReport': 'Ngithumelele umbiko weviki',
  'tovima.containers.ResgisterScreen.termsOfServiceIntro': 'Ngiyayamukela',
  'tovima.containers.ResgisterScreen.termsOfServiceCTA': 'imigomo yesevisi',
  'tovima.containers.ResgisterScreen.invalidCharacterError':
    'Susa uphawu “{invalidCharacter}” ukuze uqhubeke',

  'tovima.containers.RoutineDefinitionScreen.findingsEmptyStateMessage':
    'Akukho okutholakele kule nqubo.',
  'tovima.containers.RoutineDefinitionScreen.executionsEmptyStateMessage': 'Le nqubo ayikenziwa.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineTitle': 'Inqubo ayisebenzi.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineMessage': 'Yenze isebenze ku-Web App.',
  'tovima.containers.RoutineDefinitionScreen.checklistTitle': 'Uhlu lokuhlola',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineTitle': 'Ayikho inqubo',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineMessage': 'Inqubo oyifunayo isusiwe.',

  'tovima.containers.Checklist.sliderValueLabel': 'Inani elikhethiwe: {value}',
  'tovima.containers.Checklist.noneValueLabel': 'Alikho',
  'tovima.containers.Checklist.completeRoutineButton': 'Qeda inqubo',
  'tovima.containers.Checklist.editResponsesButton': 'Shintsha izimpendulo',
  'tovima.containers.Checklist.saveResponsesButton': 'Londoloza izimpendulo',
  'tovima.containers.Checklist.findingAddedMessage': 'Okutholakele kwengeziwe',

  'tovima.containers.Profile.ControlScreen.emptyStateTitle': 'Akukabi nokutholakele',
  'tovima.containers.Profile.ControlScreen.emptyStateMessage':
    'Akukho okutholakele okwamanje.\nBhala okubonayo ebhokisini elingezansi.',
  'tovima.containers.Profile.ControlScreen.inputPlaceholder': 'Kwenzekani?',
  'tovima.containers.Profile.ControlScreen.invalidCharacterError':
    'Susa uphawu “{invalidCharacter}” ukuze uqhubeke',
  'tovima.containers.Profile.ControlScreen.checklistTabTitle': 'Uhlu',
  'tovima.containers.Profile.ControlScreen.findingsTabTitle': 'Okuthola\u00adkele',
  'tovima.containers.Profile.ControlScreen.aboutTabTitle': 'Mayelana',
  'tovima.containers.Profile.ControlScreen.executorLabel': 'Oyenzile',
  'tovima.containers.Profile.ControlScreen.finishRoutineButton': 'Qeda inqubo',
  'tovima.containers.Profile.ControlScreen.completeModalTitle': 'Wenze kahle',
  'tovima.containers.Profile.ControlScreen.completeModalMessage': 'Uyiqedile le nqubo',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineTitle': 'Ayikho inqubo',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineMessage': 'Inqubo oyifunayo isusiwe.',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationTitle': 'Susa inqubo?',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationMessage':
    'Le nqubo nakho konke okutholakele kuyo kuzosuswa unomphela. Ngeke usakwazi ukukubuyisa.',

  'tovima.RoutineExecutionStart.startTitle': 'Qala inqubo',
  'tovima.RoutineExecutionStart.editTitle': 'Shintsha inqubo',
  'tovima.RoutineExecutionStart.nameLabel': 'Igama',
  'tovima.RoutineExecutionStart.teamSelectTitle': 'Khetha ithimba',
  'tovima.RoutineExecutionStart.tagsSelectTitle': 'Khetha amathegi',
  'tovima.RoutineExecutionStart.teamsEmptyStateTitle': 'Awekho amathimba',
  'tovima.RoutineExecutionStart.teamsEmptyStateMessage':
    'Alikabi khona ithimba ongalikhetha. Phatha amathimba akho ku-Web App.',
  'tovima.RoutineExecutionStart.teamsEmptySearchTitle': 'Akutholakalanga lutho',
  'tovima.RoutineExecutionStart.teamsEmptySearchMessage': 'Zama ukusesha ngamanye amagama.',

  'tovima.containers.RoutineDefinitionListScreen.emptyStateTitle': 'Azikho izinqubo',
  'tovima.containers.RoutineDefinitionListScreen.emptyStateMessage':
    'Azikabi khona izinqubo ozabelwe.',

  'tovima.containers.RoutineListScreen.emptyStateTitle': 'Azikabi khona izinqubo',
  'tovima.containers.RoutineListScreen.emptyStateMessage':
    'Azikho izinqubo okwamanje. Qala entsha ngenkinobho engezansi.',

  'tovima.containers.RoutinesScreen.title': 'Izinqubo',
  'tovima.containers.RoutinesScreen.routinesAssignedTabTitle': 'Ezabelwe wena',
  'tovima.containers.RoutinesScreen.routinesInProgressTabTitle': 'Eziqhubekayo',

  'tovima.containers.PasswordInput.showPassword': 'Bonisa iphasiwedi',
  'tovima.containers.PasswordInput.hidePassword': 'Fihla iphasiwedi',

  'tovima.containers.SimilarTesks.status.similarTesks': 'Ama-Tesk afanayo',
  'tovima.containers.SimilarTesks.teskType': 'Umbono wokuthuthukisa',
  'tovima.containers.SimilarTesks.alertMessage':
    'Sithole {totalSimilarTesks, plural, =1 {i-Tesk engu-1 efana} other {ama-Tesk angu-# afana}} naleyo ofuna ukuyidala.',
  'tovima.containers.SimilarTesks.closeButton': 'Vala',
  'tovima.containers.SimilarTesks.status.notImplemented': 'Akwenziwanga',
  'tovima.containers.SimilarTesks.status.failed': 'Kufundiwe',
  'tovima.containers.SimilarTesks.status.learned': 'Kufundiwe',
  'tovima.containers.SimilarTesks.status.implemented': 'Kuqediwe',
  'tovima.containers.SimilarTesks.status.completed': 'Kuqediwe',
  'tovima.containers.SimilarTesks.status.inProgress': 'Kuyaqhubeka',
  'tovima.containers.SimilarTesks.status.validated': 'Kuqinisekisiwe',

  'tovima.components.AppUpgradeAlert.title': 'Buyekeza i-app yakho',
  'tovima.components.AppUpgradeAlert.message': 'Siyenze ngcono i-app yethu ukuze usebenze kalula.',
  'tovima.components.AppUpgradeAlert.button': 'Buyekeza manje',
  'tovima.containers.OutdatedApp.message':
    'Umsebenzi wakho kule divayisi ulondolozwe inguqulo entsha ye-app. Uphephile, futhi uzobuya ngemva kokubuyekeza.',

  'tovima.containers.OpenElsewhere.title': 'Isivulekile kwenye ithebhu',
  'tovima.containers.OpenElsewhere.message':
    'I-app isebenza kuthebhu eyodwa ngesikhathi, ukuze umsebenzi wakho ungalahleki. Vala enye ithebhu, bese ivuleka lapha ngokwayo.',

  'tovima.containers.StartupHandler.status.crashTitle': 'Kuvele iphutha ebelingalindelekile',
  'tovima.containers.StartupHandler.status.crashMessage': 'Qala kabusha ukuze uqhubeke.',
  'tovima.containers.StartupHandler.status.restartButton': 'Qala kabusha',
  'tovima.containers.StartupHandler.status.otaUpdateTitle': 'Kunesibuyekezo',
  'tovima.containers.StartupHandler.status.otaOptionalUpdateMessage':
    'Kunesibuyekezo esisha. Ufuna ukusifaka? I-app izoqala kabusha.',
  'tovima.containers.StartupHandler.status.otaOptionalInstallButtonLabel': 'Faka',
  'tovima.containers.StartupHandler.status.otaOptionalIgnoreButtonLabel': 'Ngibuze kamuva',
  'tovima.containers.StartupHandler.status.otaMandatoryUpdateMessage':
    'Kunesibuyekezo esisha okumele sifakwe. I-app izoqala kabusha.',
  'tovima.containers.StartupHandler.status.otaMandatoryContinueButtonLabel': 'Qhubeka',

  'tovima.containers.ImprovementIdeaCard.score':
    '{score, plural, =1 {iphuzu elingu-1} other {amaphuzu angu-#}}',

  'tovima.containers.QuickActionCard.teskType': 'Isenzo esisheshayo',
  'tovima.containers.QuickActionCard.inProgressStatus': 'Kuyaqhubeka',
  'tovima.containers.QuickActionCard.completedStatus': 'Kuqediwe',
  'tovima.containers.QuickActionCard.validatedStatus': 'Kuqinisekisiwe',
  'tovima.containers.QuickActionCard.score':
    '{score, plural, =1 {iphuzu elingu-1} other {amaphuzu angu-#}}',

  'tovima.containers.CreateMenu.create_new': 'Dala okusha',
  'tovima.containers.CreateMenu.createQuickAction': 'Isenzo esisheshayo',
  'tovima.containers.CreateMenu.createImprovementIdea': 'Umbono wokuthuthukisa',
  'tovima.containers.CreateMenu.createChallenge': 'Inselele',
  'tovima.containers.CreateMenu.createRoutine': 'Inqubo',

  'tovima.containers.UserMenu.actionSheetContentValidations': 'Ukuqinisekisa',
  'tovima.containers.UserMenu.routinesOption': 'Izinqubo',
  'tovima.containers.UserMenu.findingsToAddressOption': 'Okutholakele',
  'tovima.containers.UserMenu.actionSheetContentTeams': 'Amathimba ami',
  'tovima.containers.UserMenu.actionSheetContentSettings': 'Izilungiselelo',
  'tovima.containers.UserMenu.actionSheetContentHelp': 'Usizo',
  'tovima.containers.UserMenu.logout': 'Phuma',
  'tovima.containers.UserMenu.loggingOut': 'Uyaphuma...',
  'tovima.containers.UserMenu.logoutConfirmationTitle': 'Uyaphuma?',
  'tovima.containers.UserMenu.logoutConfirmationMessage':
    'Kusekhona okungakathunyelwa. Uma uphuma manje, kuzolahleka.',
  'tovima.containers.UserMenu.cancel': 'Khansela',

  'tovima.containers.TagsScreen.area': 'Isigceme',
  'tovima.containers.TagsScreen.mainAction': 'Londoloza',
  'tovima.containers.TagsScreen.applyButton': 'Sebenzisa',
  'tovima.containers.TagsScreen.other': 'Okunye',
  'tovima.containers.TagsScreen.sites': 'Amasayithi',
  'tovima.containers.TagsScreen.product': 'Umkhiqizo',
  'tovima.containers.TagsScreen.title': 'Amathegi',

  'tovima.containers.TeamDetailsScreen.editMembers': 'Shintsha amalungu',
  'tovima.containers.TeamDetailsScreen.addMembers': 'Engeza amalungu',
  'tovima.containers.TeamDetailsScreen.teamLeader': 'Umholi',
  'tovima.containers.TeamDetailsScreen.teamMembers': 'Amalungu ethimba',
  'tovima.containers.TeamDetailsScreen.editTeamMembers': 'Shintsha amalungu',
  'tovima.containers.TeamDetailsScreen.teamNotFoundTitle': 'Ithimba alitholakalanga.',
  'tovima.containers.TeamDetailsScreen.teamNotFoundMessage':
    'Ithimba olifunayo lisusiwe, imininingwane yalo ayisekho.',
  'tovima.containers.TeamDetailsScreen.team': 'Ithimba',
  'tovima.containers.TeamDetailsScreen.addTeam': 'Engeza amalungu',
  'tovima.containers.TeamDetailsScreen.save': 'Londoloza',
  'tovima.containers.TeamDetailsScreen.savingTeam': 'Ithimba lakho liyalondolozwa...',

  'tovima.containers.TeamsListScreen.title': 'Amathimba ami',
  'tovima.containers.TeamsListScreen.emptyStateTitle': 'Akukho lutho lapha',
  'tovima.containers.TeamsListScreen.emptyStateMessage': 'Awekho amathimba okwamanje.',

  'tovima.containers.TeskSettings.challenge': 'Inselele',
  'tovima.containers.TeskSettings.location': 'Indawo',
  'tovima.containers.TeskSettings.name': 'Igama le-Tesk',
  'tovima.containers.TeskSettings.saveAction': 'Londoloza',
  'tovima.containers.TeskSettings.tags': 'Amathegi',
  'tovima.containers.TeskSettings.title': 'Mayelana',
  'tovima.containers.TeskSettings.challengeStarts': 'Iqala {formattedDate}',
  'tovima.containers.TeskSettings.challengeEnds': 'Iphela {formattedDate}',
  'tovima.containers.TeskSettings.challengeClosed': 'Iphele {formattedDate}',
  'tovima.containers.TeskSettings.priority': 'Ukubaluleka',
  'tovima.containers.TeskSettings.priorityLabel': 'Ukubaluleka',
  'tovima.containers.TeskSettings.low': 'Kuphansi',
  'tovima.containers.TeskSettings.medium': 'Kumaphakathi',
  'tovima.containers.TeskSettings.high': 'Kuphezulu',
  'tovima.containers.TeskSettings.noPriority': 'Akubekiwe',
  'tovima.containers.TeskSettings.createdOn': 'Idalwe',
  'tovima.containers.TeskSettings.completedOn': 'Iqedwe',
  'tovima.containers.TeskSettings.validatedBy': 'Oqinisekisile',
  'tovima.containers.TeskSettings.financiallyValidatedBy': 'Oqinisekise ezezimali',

  'tovima.containers.TeskSettingsChallenges.mainAction': 'Londoloza',
  'tovima.containers.TeskSettingsChallenges.challengeEnds': 'Iphela {formattedDate}',
  'tovima.containers.TeskSettingsChallenges.title': 'Izinselele',
  'tovima.containers.TeskSettingsChallenges.noChallenge': 'Azikho izinselele lapha.',

  'tovima.containers.ValidateTeskScreen.points':
    '{points, plural, =1 {iphuzu elingu-1} other {amaphuzu angu-#}}',
  'tovima.containers.ValidateTeskScreen.viewTesk': 'Bona i-Tesk',
  'tovima.containers.ValidateTeskScreen.markNotImplemented': 'Maka ukuthi ayenziwanga',
  'tovima.containers.ValidateTeskScreen.summary': 'Isifinyezo',
  'tovima.containers.ValidateTeskScreen.problem': 'Inkinga',
  'tovima.containers.ValidateTeskScreen.solution': 'Isixazululo',
  'tovima.containers.ValidateTeskScreen.category': 'Isigaba',
  'tovima.containers.ValidateTeskScreen.validate': 'Qinisekisa',
  'tovima.containers.ValidateTeskScreen.highlight': 'Gqamisa',
  'tovima.containers.ValidateTeskScreen.impacts': 'Imithelela',
  'tovima.containers.ValidateTeskScreen.save': 'Londoloza',
  'tovima.containers.ValidateTeskScreen.costReduction': 'Okongiwe ngenyanga',
  'tovima.containers.ValidateTeskScreen.monthlyRevenue': 'Imali engena ngenyanga',
  'tovima.containers.ValidateTeskScreen.investment': 'Imali efakiwe',
  'tovima.containers.ValidateTeskScreen.validatedBy': 'Oqinisekisile: {name}',
  'tovima.containers.ValidateTeskScreen.benefits': 'Uzilinganisele kanjani izinzuzo?',
  'tovima.containers.ValidateTeskScreen.benefits_title': 'Isilinganiso senzuzo',
  'tovima.containers.ValidateTeskScreen.notImplementedQuestion': 'Kungani le-Tesk ingenziwanga?',
  'tovima.containers.ValidateTeskScreen.finantialValidaitonNotAvailable':
    'Ezezimali zale-Tesk zingaqinisekiswa ngemva kokuthi umqeqeshi eqinisekise ukuthi yenziwe ngokuphelele.',
  'tovima.containers.ValidateTeskScreen.missingCoachPermissions':
    'Ukuze uqinisekise noma ugqamise le-Tesk, yinike umqeqeshi kuqala.',
  'tovima.containers.ValidateTeskScreen.timeReduction': 'Isikhathi esongiwe',
  'tovima.containers.ValidateTeskScreen.timeReductionLabel': 'Kongiwe isikhathi esingakanani?',
  'tovima.containers.ValidateTeskScreen.timeInvested': 'Isikhathi esifakiwe',
  'tovima.containers.ValidateTeskScreen.timeInvestedLabel':
    'Kusetshenziswe isikhathi esingakanani?',

  'tovima.containers.UploadMediaScreen.title': 'Engeza izithombe',
  'tovima.containers.UploadMediaScreen.description':
    'Ungengeza isithombe esisodwa kuphela esinyathelweni ngasinye',

  'tovima.containers.TesksValidationScreen.title': 'Ukuqinisekisa',
  'tovima.containers.TesksValidationScreen.validated': 'Kuqinisekisiwe',
  'tovima.containers.TesksValidationScreen.completed': 'Kuqediwe',
  'tovima.containers.TesksValidationScreen.viewTesk': 'Bona i-Tesk',
  'tovima.containers.TesksValidationScreen.validate': 'Qinisekisa',
  'tovima.containers.TesksValidationScreen.emptyStateTitle': 'Awekho ama-Tesk',
  'tovima.containers.TesksValidationScreen.emptyStateMessage':
    'Awekho ama-Tesk ahambisana nezihlungi zakho.',
  'tovima.containers.TesksValidationScreen.implemented': 'Kwenziwe',
  'tovima.containers.TesksValidationScreen.filtersTitle': 'Izihlungi',
  'tovima.containers.TesksValidationScreen.apply': 'Sebenzisa',
  'tovima.containers.TesksValidationScreen.teskType': 'Uhlobo lwe-Tesk',
  'tovima.containers.TesksValidationScreen.improvementIdea': 'Umbono wokuthuthukisa',
  'tovima.containers.TesksValidationScreen.quickAction': 'Isenzo esisheshayo',
  'tovima.containers.TesksValidationScreen.all': 'Konke',
  'tovima.containers.TesksValidationScreen.area': 'Isigceme',
  'tovima.containers.TesksValidationScreen.validation': 'Ukuqinisekisa',
  'tovima.containers.TesksValidationScreen.pendingImplementationValidation':
    'Okwenziwe kulinde ukuqinisekiswa',
  'tovima.containers.TesksValidationScreen.implementationValidated': 'Okwenziwe kuqinisekisiwe',
  'tovima.containers.TesksValidationScreen.pendingFinancialValidation':
    'Ezezimali zilinde ukuqinisekiswa',
  'tovima.containers.TesksValidationScreen.financiallyValidated': 'Ezezimali ziqinisekisiwe',

  'tovima.containers.WelcomeScreen.login': 'Ngena',
  'tovima.containers.WelcomeScreen.learnMore': 'Funda kabanzi',
  'tovima.containers.WelcomeScreen.helpButtonMessage': 'Udinga usizo?',
  'tovima.containers.WelcomeScreen.slide1.Title': 'Siyakwamukela ku-Mendu',
  'tovima.containers.WelcomeScreen.slide1.Message':
    'Sikholelwa ukuthi noma ubani angasebenza ngolwazi lwakhe aphumelele. Sisiza abenza umsebenzi basebenzise lonke ikhono labo lokusungula.',
  'tovima.containers.WelcomeScreen.slide2.Title': 'Vusa amakhono',
  'tovima.containers.WelcomeScreen.slide2.Message':
    'Inkampani iphila ngabantu abenza umsebenzi. I-Mendu isiza izinkampani zisebenzise amandla abo.',
  'tovima.containers.WelcomeScreen.slide3.Title': 'Izenzo ezilula nsuku zonke',
  'tovima.containers.WelcomeScreen.slide3.Message':
    'I-app elula ye-Mendu isiza abasebenzi badale, bazame futhi basebenzise imibono emisha ethuthukisa inkampani.',

  'tovima.actions.addressFinding.addressFindingError':
    'Okutholakele akuxazululekanga. Zama futhi.\n\nImininingwane: {details}',
  'tovima.actions.addressFinding.fasterTitle': 'Othile ubeshesha kunawe',
  'tovima.actions.addressFinding.fasterMessage': 'Lokhu okutholakele sekuyalungiswa.',
  'tovima.actions.addressFinding.unfinishedMessage':
    'Lokho okwenzile ngalokhu okutholakele kugciniwe, kodwa akukapheleli.',
  'tovima.actions.addressFinding.ownTeskMessage':
    'Lokhu okutholakele sekuyalungiswa. Lokho okwenzile kusala kuyi-Tesk yakho.',

  'tovima.navigation.TabBar.home': 'Ekhaya',
  'tovima.navigation.TabBar.explorer': 'Thola',
  'tovima.navigation.TabBar.create': 'Dala',
  'tovima.navigation.TabBar.notifications': 'Izaziso',
  'tovima.navigation.TabBar.menu': 'Imenyu',

  'tovima.sagas.fetchSingleQuickAction.teskDeletedTitle': 'I-Tesk isusiwe',
  'tovima.sagas.fetchSingleQuickAction.teskDeletedMessage':
    'Kubonakala sengathi othile enhlanganweni yakho usisusile lesi senzo esisheshayo.',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedTitle': 'I-Tesk isusiwe',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedMessage':
    'Kubonakala sengathi othile enhlanganweni yakho uwususile lo mbono wokuthuthukisa.',

  'tovima.sagas.queue.timeoutError':
    'Ukuthumela izinguquko zakho kuthathe isikhathi eside kakhulu. Zama futhi.',

  'tovima.sagas.updateAccount.errorTitle': 'Iphutha',
  'tovima.sagas.updateAccount.genericError': 'Kukhona okungahambanga kahle. Zama futhi.',
  'tovima.sagas.updateProfileImage.errorTitle': 'Iphutha',
  'tovima.sagas.updateProfileImage.imageUploadError': 'Isithombe sakho asithunyelwanga.',

  'tovima.sagas.fetchSingleChallenge.challengeDeletedTitle': 'Inselele isusiwe',
  'tovima.sagas.fetchSingleChallenge.challengeDeletedMessage':
    'Kubonakala sengathi othile enhlanganweni yakho uyisusile le nselele.',
  'tovima.queue.routineDeletedTitle': 'Inqubo isusiwe',
  'tovima.queue.routineDeletedMessage':
    'Kubonakala sengathi othile enhlanganweni yakho uyisusile le nqubo.',
  'tovima.queue.unsentFindings': 'Lokhu okutholakele akukwazanga ukuthunyelwa:\n\n{findings}',
  'tovima.queue.findingDeletedTitle': 'Okutholakele kususiwe',
  'tovima.queue.findingDeletedMessage':
    'Kubonakala sengathi othile enhlanganweni yakho ukususile lokhu okutholakele.',

  'tovima.containers.TeskCommentsScreen.title': 'Amazwana',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundTitle': 'Akukho lutho lapha...',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundText':
    'Awekho amazwana okwamanje. Bhala awakho ebhokisini elingezansi.',
  'tovima.containers.TeskCommentsScreen.offlineTitle':
    'Amazwana azovela uma i-inthanethi isikhona.',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsTitle': 'Iphutha',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsMessage':
    'Amazwana ale-Tesk awalayishekanga. Zama futhi.',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentTitle': 'Iphutha',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentMessage':
    'Amazwana akho awathunyelwanga. Zama futhi.',
  'tovima.containers.TeskCommentsScreen.delete': 'Susa',
  'tovima.containers.TeskCommentsScreen.cancel': 'Khansela',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationTitle': 'Susa amazwana?',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationMessage':
    'Uqinisekile ukuthi ufuna ukususa la mazwana? Ngeke usakwazi ukuwabuyisa.',

  'tovima.modules.AppState.errorTitle': 'Iphutha',
  'tovima.modules.AppState.fetchErrorMessage': 'I-Tesk yakho ayilayishekanga. Zama futhi.',
  'tovima.modules.AppState.updateErrorMessage': 'I-Tesk yakho ayilondolozwanga. Zama futhi.',
  'tovima.modules.AppState.deleteErrorMessage': 'I-Tesk yakho ayisusekanga. Zama futhi.',
  'tovima.modules.AppState.deleteChallengeErrorMessage':
    'Inselele yakho ayisusekanga. Zama futhi.\n\nImininingwane: {details}',
  'tovima.modules.AppState.deleteChallengeContainTesks':
    'Le nselele ayinakususwa ngoba isinama-Tesk',
  'tovima.modules.AppState.categoriesError': 'Izigaba azilayishekanga. Zama futhi.',
  'tovima.modules.AppState.createChallengeError': 'Inselele yakho ayidalwanga',
  'tovima.modules.AppState.deleteCommentErrorMessage':
    'Amazwana akho awasusekanga. Zama futhi.\n\nImininingwane: {details}',
  'tovima.modules.AppState.updateTeamMembersErrorMessage':
    'Ithimba lakho alilondolozwanga. Zama futhi.\n\nImininingwane: {details}',

  'tovima.sagas.session.alertTitle': 'Qaphela',
  'tovima.sagas.session.expiredSession':
    'Isikhathi sakho sokungena siphelile. Ngena futhi, funa ulahlekelwe ama-Tesk angakathunyelwa.',

  'tovima.sagas.register.errorTitle': 'Iphutha',
  'tovima.sagas.register.genericError': 'Kukhona okungahambanga kahle. Zama futhi.',

  'tovima.containers.ShareTeskScreen.title': 'Yabelana nabanye',
  'tovima.containers.ShareTeskScreen.searchInputPlaceholder': 'Bhala igama noma i-imeyili',
  'tovima.containers.ShareTeskScreen.send': 'Thumela',
  'tovima.containers.ShareTeskScreen.errorTitle': 'Iphutha',
  'tovima.containers.ShareTeskScreen.errorMessage':
    'Ukwabelana ngale-Tesk kwehlulekile. Zama futhi.',
  'tovima.containers.ShareTeskScreen.commentsInputPlaceholder': 'Bhala amazwana',
  'tovima.containers.ShareTeskScreen.invalidCharacterError':
    'Susa uphawu “{invalidCharacter}” ukuze uqhubeke',

  'tovima.sagas.checkAccountStatus.errorTitle': 'Iphutha',
  'tovima.sagas.checkAccountStatus.notRegisteredUser':
    'I-imeyili yakho ayibhalisiwe. Xhumana nomlawuli wesistimu yakho.',
  'tovima.sagas.loginWithEmail.errorTitle': 'Iphutha',
  'tovima.sagas.loginWithEmail.invalidPasswordError': 'Iphasiwedi noma i-imeyili ayilungile.',
  'tovima.sagas.loginWithEmail.tooManyAttemptsError':
    'Uzame kaningi kakhulu. Zama futhi ngemva kwamaminithi angu-10.',
  'tovima.sagas.loginWithEmail.genericError': 'Kukhona okungahambanga kahle. Zama futhi.',
  'tovima.sagas.loginWithGoogle.errorTitle': 'Iphutha',
  'tovima.sagas.loginWithGoogle.googlePlayServicesUnavailable':
    'I-Google Play Services ayitholakali kule divayisi.',
  'tovima.sagas.loginWithGoogle.googleSignInError': 'Ukungena nge-Google akuphumelelanga.',
  'tovima.sagas.loginWithSSOI.errorTitle': 'Iphutha',
  'tovima.sagas.loginWithSSOI.genericError': 'Kukhona okungahambanga kahle. Zama futhi.',

  'tovima.sagas.loginWithAzure.errorTitle': 'Iphutha',
  'tovima.sagas.loginWithAzure.genericError':
    'Kukhona okungahambanga kahle. Zama futhi.\n\nImininingwane: {details}',

  'tovima.sagas.fetchTesksForValidations.errorTitle': 'Iphutha',
  'tovima.sagas.fetchTesksForValidations.errorMessage':
    'Ama-Tesk okumele aqinisekiswe awalayishekanga. Zama futhi.',
  'tovima.sagas.setTeskValidation.changedTitle': 'Akukaqinisekiswa',
  'tovima.sagas.setTeskValidation.changedMessage':
    'Izibalo sezishintshile. Zihlole futhi ngaphambi kokuqinisekisa.',
  'tovima.sagas.setTeskValidation.errorTitle': 'Iphutha',
  'tovima.sagas.setTeskValidation.errorDescription':
    'Ukuqinisekiswa akushintshekanga. Zama futhi.\n\nImininingwane: {details}',
  'tovima.sagas.setTeskHighlight.errorTitle': 'Iphutha',
  'tovima.sagas.setTeskHighlight.errorDescription':
    'Ukugqanyiswa kwale-Tesk akushintshekanga.\n\nImininingwane: {details}',

  'tovima.services.openSupport.title': 'Akutholakali',
  'tovima.services.openSupport.message': 'Le nguqulo ye-app ayixhumene nosizo.',
  'tovima.services.openSupport.connecting': 'Kuxhunywa nosizo...',
  'tovima.services.openSupport.unreachable':
    'Usizo alufinyeleleki. Kungenzeka ukuthi uxhumano lubuthakathaka noma kukhona okuluvimbayo. Zama futhi ngemva kwesikhathi.',
  'tovima.utils.runIfOnline.unavailableTitle': 'Akutholakali',
  'tovima.utils.runIfOnline.unavailableMessage':
    'Lokhu akusebenzi ngaphandle kwe-inthanethi.\nXhuma ifoni yakho ku-inthanethi bese uzama futhi.',
  'tovima.utils.runIfSynced.sendingChanges': 'Izinguquko zakho ziyathunyelwa...',
  'tovima.utils.runIfSynced.notSyncedTitle': 'Akutholakali',
  'tovima.utils.runIfSynced.notSyncedMessage':
    'Idatha yakho kufanele ithunyelwe kuqala.\n\nXhuma ifoni yakho ku-inthanethi bese uzama futhi.',
  'tovima.utils.runIfSynced.notSyncedOnlineMessage': 'Idatha yakho kufanele ithunyelwe kuqala.',

  'tovima.services.leftSignInWindow.title': 'Ukungena kuphazamisekile',
  'tovima.services.leftSignInWindow.message': 'Vala leli windi bese ungena futhi.',
  'tovima.services.signInWindow.title': 'Ngena',
  'tovima.services.signInWindow.message': 'Ukungena kuqhubeka ewindini elisha.',
  'tovima.services.signInWindow.open': 'Qhubeka',

  'tovima.sagas.network.alertTitle': 'Qaphela',
  'tovima.sagas.network.expiredSession': 'Isikhathi sakho sokungena siphelile. Ngena futhi.',
  'tovima.sagas.network.okButton': 'Kulungile',
  'tovima.sagas.network.unreachable': 'Iseva ayitholakali.',

  'tovima.state.persistence.noRoomTitle': 'Izinguquko azilondolozwanga',
  'tovima.state.persistence.noRoomMessage':
    'Izinguquko zakho zakamuva azilondolozwanga kule divayisi, mhlawumbe ngoba igcwele. Susa okuthile ukuze kube nesikhala, futhi ungayivali i-app kuze kube yileso sikhathi.',
  'tovima.state.persistence.lossTitle': 'Idatha elondoloziwe ayifundeki',
  'tovima.state.persistence.lossMessage':
    'Okunye obekulondolozwe kule divayisi akuvulekanga. Kubekwe eceleni, akususwanga. Bheka ukuthi izinguquko zakho zakamuva zikhona yini.',

  'tovima.categories.waste': 'Ukumosha',
  'tovima.categories.quality': 'Ikhwalithi',
  'tovima.categories.cost': 'Izindleko',
  'tovima.categories.efficiency_or_time': 'Ukusebenza kahle / Isikhathi',
  'tovima.categories.work_environment': 'Indawo yokusebenza',
  'tovima.categories.employee_engagement': 'Ukuzibandakanya kwabasebenzi',
  'tovima.categories.health_and_safety': 'Impilo nokuphepha',
  'tovima.categories.sustainability': 'Ukusimama',
  'tovima.categories.customer_service': 'Ukusiza amakhasimende',
  'tovima.categories.revenue_and_sales': 'Imali engenayo nokuthengisa',
  'tovima.categories.new_product': 'Umkhiqizo omusha',
  'tovima.categories.other': 'Okunye',
  'tovima.categories.security': 'Ukuvikeleka',
  'tovima.categories.behavioral_based_safety': 'Ukuphepha ngokuziphatha',
  'tovima.situationTypes.5s': '5s',
  'tovima.situationTypes.5s__sort': 'Okungadingeki (Hlunga)',
  'tovima.situationTypes.5s__set_in_order': 'Izinto ezingekho endaweni yazo (Hlela)',
  'tovima.situationTypes.5s__scrub': 'Indawo engcolile (Hlanza)',
  'tovima.situationTypes.5s__standardize': 'Alikho izinga elimisiwe (Misa izinga)',
  'tovima.situationTypes.5s__sustain': 'Izinga aligcinwanga (Gcina izinga)',
  'tovima.situationTypes.safety_hazard': 'Okuyingozi',
  'tovima.situationTypes.safety_hazard__minor': 'Ubungozi obuphansi (Obuncane)',
  'tovima.situationTypes.safety_hazard__normal': 'Ubungozi obumaphakathi (Obuvamile)',
  'tovima.situationTypes.safety_hazard__critical': 'Ubungozi obuphezulu (Obubucayi)',
  'tovima.situationTypes.safety_hazard__safety_preventive_action': 'Isenzo sokuvimbela ingozi',
  'tovima.situationTypes.equipment_abnormality': 'Inkinga yomshini',
  'tovima.situationTypes.equipment_abnormality__minor_flaw': 'Iphutha elincane',
  'tovima.situationTypes.equipment_abnormality__unfulfilled_basic_condition':
    'Okuyisisekelo akwenziwanga',
  'tovima.situationTypes.equipment_abnormality__inaccessible_place': 'Indawo engafinyeleleki',
  'tovima.situationTypes.equipment_abnormality__contamination_source': 'Umthombo wokungcola',
  'tovima.situationTypes.equipment_abnormality__quality_defect': 'Iphutha lekhwalithi',
  'tovima.situationTypes.equipment_abnormality__unnecessary_equipment': 'Umshini ongadingeki',
  'tovima.situationTypes.equipment_abnormality__unsafe_place': 'Isimo noma isenzo esingaphephile',
  'tovima.situationTypes.operations': 'Imisebenzi',
  'tovima.situationTypes.operations__lessons_learned': 'Izifundo ezitholiwe',
  'tovima.situationTypes.operations__quality_near_miss': 'Iphutha elicishe lenzeka',
  'tovima.situationTypes.quality_defects': 'Amaphutha ekhwalithi',
  'tovima.situationTypes.quality_defects__appearance': 'Ukubukeka',
  'tovima.situationTypes.quality_defects__function': 'Ukusebenza',
  'tovima.situationTypes.quality_defects__loose': 'Okuxegayo',
  'tovima.situationTypes.quality_defects__missing': 'Okushodayo',
  'tovima.situationTypes.quality_defects__mutilation': 'Okulimele',
  'tovima.situationTypes.quality_defects__noise': 'Umsindo',
  'tovima.situationTypes.quality_defects__wrong_option_seat': 'Isihlalo okungesona',
  'tovima.situationTypes.quality_defects__wrong_part': 'Ingxenye okungeyona',
  'tovima.routineDefinitionTypes.5s_audit': 'Ukuhlolwa kwe-5s',
  'tovima.routineDefinitionTypes.maintenance': 'Ukunakekela imishini',
  'tovima.routineDefinitionTypes.gemba': 'Gemba',
  'tovima.routineDefinitionTypes.quality_control': 'Ukuhlolwa kwekhwalithi',
  'tovima.routineDefinitionTypes.communication': 'Ukuxhumana',
  'tovima.routineDefinitionFrequencies.daily': 'Nsuku zonke',
  'tovima.routineDefinitionFrequencies.weekly': 'Njalo ngeviki',
  'tovima.routineDefinitionFrequencies.monthly': 'Njalo ngenyanga',

  'tovima.routineDefinitions.LegacyRoutine.name': 'Izinqubo ezindala',
  'tovima.routineDefinitions.LegacyRoutine.description':
    'Lapha uzothola zonke izinqubo ezenziwe phakathi kukaMashi noJuni 2021, ngesikhathi senguqulo ye-Alpha, nakho konke okutholakele kuzo.\n\nUma unemibuzo, sithinte.',

  'tovima.urls.termsOfService.termsOfServiceURL': '{website}/terms-of-service/',
  'tovima.urls.privacyPolicy.privacyPolicyURL': '{website}/privacy-policy',

  'tovima.shared.apply': 'Sebenzisa',
  'tovima.shared.assignees': 'Ababelwe',
  'tovima.shared.cancel': 'Khansela',
  'tovima.shared.categories': 'Izigaba',
  'tovima.shared.close': 'Vala',
  'tovima.shared.description': 'Incazelo',
  'tovima.shared.delete': 'Susa',
  'tovima.shared.edit': 'Shintsha',
  'tovima.shared.error': 'Iphutha',
  'tovima.shared.evidence': 'Ubufakazi',
  'tovima.shared.location': 'Indawo',
  'tovima.shared.next': 'Qhubeka',
  'tovima.shared.notes': 'Amanothi',
  'tovima.shared.save': 'Londoloza',
  'tovima.shared.search': 'Sesha',
  'tovima.shared.start': 'Qala',
  'tovima.shared.tags': 'Amathegi',
  'tovima.shared.team': 'Ithimba',
  'tovima.shared.translate': 'Humusha',
  'tovima.shared.translated': 'Bona ulimi lokuqala',
  'tovima.sagas.translations.errorMessage': 'Umbhalo awuhunyushwanga. Zama futhi.',
  'tovima.shared.translatingComment': 'Amazwana ayahunyushwa',
  'tovima.shared.loadingComment': 'Amazwana ayalayishwa...',
  'tovima.shared.languages.en': 'isiNgisi',
  'tovima.shared.languages.es': 'isiSpanishi',
  'tovima.shared.languages.de': 'isiJalimane',
  'tovima.shared.languages.fr': 'isiFulentshi',
  'tovima.shared.languages.it': 'isiNtaliyane',
  'tovima.shared.languages.ja': 'isiJapane',
  'tovima.shared.languages.ko': 'isi-Korean',
  'tovima.shared.languages.pt': 'isiPutukezi',
  'tovima.shared.languages.ru': 'isiRashiya',
  'tovima.shared.languages.tr': 'isi-Turkish',
  'tovima.shared.languages.uk': 'isi-Ukrainian',
  'tovima.shared.languages.ar': 'isi-Arabhu',
  'tovima.shared.languages.eu': 'isi-Basque',
  'tovima.shared.languages.la': 'isiLatini',
  'tovima.shared.languages.af': 'isi-Afrikaans',
  'tovima.shared.languages.bg': 'isi-Bulgarian',
  'tovima.shared.languages.ca': 'isi-Catalan',
  'tovima.shared.languages.cs': 'isi-Czech',
  'tovima.shared.languages.cy': 'isi-Welsh',
  'tovima.shared.languages.da': 'isi-Danish',
  'tovima.shared.languages.el': 'isiGreki',
  'tovima.shared.languages.et': 'isi-Estonian',
  'tovima.shared.languages.fa': 'isi-Persian',
  'tovima.shared.languages.fi': 'isi-Finnish',
  'tovima.shared.languages.he': 'isiHebheru',
  'tovima.shared.languages.hr': 'isi-Croatian',
  'tovima.shared.languages.hu': 'isi-Hungarian',
  'tovima.shared.languages.id': 'isi-Indonesian',
  'tovima.shared.languages.is': 'isi-Icelandic',
  'tovima.shared.languages.km': 'isi-Khmer',
  'tovima.shared.languages.lt': 'isi-Lithuanian',
  'tovima.shared.languages.lv': 'isi-Latvian',
  'tovima.shared.languages.mn': 'isi-Mongolian',
  'tovima.shared.languages.nb': 'isi-Norwegian',
  'tovima.shared.languages.nl': 'isiDashi',
  'tovima.shared.languages.nn': 'isi-Norwegian',
  'tovima.shared.languages.pl': 'isi-Polish',
  'tovima.shared.languages.ro': 'isi-Romanian',
  'tovima.shared.languages.sk': 'isi-Slovak',
  'tovima.shared.languages.sl': 'isi-Slovenian',
  'tovima.shared.languages.sr': 'isi-Serbian',
  'tovima.shared.languages.sv': 'isi-Swedish',
  'tovima.shared.languages.th': 'isi-Thai',
  'tovima.shared.languages.vi': 'isi-Vietnamese',
  'tovima.shared.languages.zh': 'isiShayina',
  'tovima.shared.teskTypes.quickAction': 'Isenzo esisheshayo',
  'tovima.shared.teskTypes.improvementIdea': 'Umbono wokuthuthukisa',
  'tovima.shared.routines.address': 'Xazulula',
  'tovima.shared.routines.assignedToYou': 'Kwabelwe wena',
  'tovima.shared.routines.findingDueDate': 'Kuze kube: {formattedDate}',
  'tovima.shared.routines.findings': 'Okuthola\u00adkele',
  'tovima.shared.routines.executions': 'Ezenziwe',
  'tovima.shared.routines.noDueDate': 'Alukho usuku lokugcina',
  'tovima.shared.routines.notAssigned': 'Akwabelwanga muntu',
  'tovima.shared.routines.noFindings': 'Akukho okutholakele',
  'tovima.shared.routines.noExecutions': 'Ayikenziwa',
  'tovima.shared.routines.totalCompletedFindings':
    'Kuxazululwe okungu-{totalCompletedFindings} kokungu-{totalFindings}',
  'tovima.shared.status.completed': 'Kuqediwe',
  'tovima.shared.status.failed': 'Kufundiwe',
  'tovima.shared.status.implemented': 'Kuqediwe',
  'tovima.shared.status.inProgress': 'Kuyaqhubeka',
  'tovima.shared.status.learned': 'Kufundiwe',
  'tovima.shared.status.notImplemented': 'Akwenziwanga',
  'tovima.shared.status.unknown': 'Isimo asaziwa',
  'tovima.shared.status.validated': 'Kuqinisekisiwe',
  'tovima.shared.timeUnits.weeks':
    '{value, select, null{amaviki} other{{value, plural, =1{iviki elingu-1} other{amaviki angu-#}}}}{isMonthly, select, true{ ngenyanga} false{}}',
  'tovima.shared.timeUnits.days':
    '{value, select, null{izinsuku} other{{value, plural, =1{usuku olungu-1} other{izinsuku ezingu-#}}}}{isMonthly, select, true{ ngenyanga} false{}}',
  'tovima.shared.timeUnits.hours':
    '{value, select, null{amahora} other{{value, plural, =1{ihora elingu-1} other{amahora angu-#}}}}{isMonthly, select, true{ ngenyanga} false{}}',
  'tovima.shared.timeUnits.minutes':
    '{value, select, null{amaminithi} other{{value, plural, =1{iminithi elingu-1} other{amaminithi angu-#}}}}{isMonthly, select, true{ ngenyanga} false{}}',
});
