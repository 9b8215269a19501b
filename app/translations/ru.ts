/*
 * Supplies the Russian interface text as one flat object that maps dotted message ids to strings,
 * passes it through messageCatalog and exports the result as the default. Values are either plain
 * text or ICU MessageFormat patterns, whose arguments in braces are filled in when a message is
 * formatted. The ids, the argument names and the select keys such as pdca or mendu are matched
 * literally, so they keep their exact spelling, however odd, while the Russian words around them
 * can be reworded freely. A renamed argument would no longer receive its value.
 */
import { messageCatalog } from 'app/utils/messages';

export default messageCatalog({
  'tovima.components.Chip.remove': 'Убрать: {value}',

  'tovima.components.CommentCoposer.invalidCharacterError':
    "Чтобы продолжить, удалите символ '{invalidCharacter}'",
  'tovima.components.CommentCoposer.addCommentTextInputPlaceholder':
    'Напишите комментарий. Чтобы отметить коллегу, введите «@» и выберите имя.',
  'tovima.components.CommentCoposer.missingAccountOption': 'Не нашли коллегу? Подробнее',
  'tovima.containers.ChallengeCommentsList.notAvailableOffline':
    'Без подключения к интернету нельзя писать комментарии.',

  'tovima.components.ComposerBar.send': 'Отправить',

  'tovima.components.DatePicker.doneLabel': 'Готово',

  'tovima.components.DueDatePicker.clear': 'Убрать срок',
  'tovima.components.DueDatePicker.dueDate': 'Срок',
  'tovima.components.DueDatePicker.expirationTime': 'Время',

  'tovima.components.EditTeskStepProperty.invalidCharacterError':
    "Чтобы продолжить, удалите символ '{invalidCharacter}'",
  'tovima.components.EditTeskStepProperty.matMatches': '+9',
  'tovima.components.EditTeskStepProperty.addImage': 'Добавить фото',
  'tovima.components.EditTeskStepProperty.similarItems':
    '{totalMatches, plural, one {# похожая идея улучшения} few {# похожие идеи улучшения} many {# похожих идей улучшения} other {# похожей идеи улучшения}}',

  'tovima.components.FindingAddressAlert.quickActionMessage':
    'Когда вы отметите эту находку отработанной, мы создадим быстрое действие, чтобы сохранить новые знания.',
  'tovima.components.FindingAddressAlert.improvementIdeaMessage':
    'Чтобы отработать находку, мы создадим идею улучшения и проведем вас по всем ее этапам.',

  'tovima.components.FindingItem.noDueDate': 'Без срока',
  'tovima.components.FindingItem.findingDueDate': 'Срок: {formattedDate}',
  'tovima.components.FindingItem.notAssigned': 'Не назначена',
  'tovima.components.FindingItem.assignedToYou': 'Назначена вам',

  'tovima.components.Header.back': 'Назад',
  'tovima.components.Header.filters': 'Фильтры',
  'tovima.components.Header.options': 'Действия',
  'tovima.components.Header.refresh': 'Обновить',

  'tovima.containers.TezkViewScreen.owner': 'Владелец',
  'tovima.containers.TezkViewScreen.coach': 'Куратор',
  'tovima.containers.TezkViewScreen.collaborator': 'Участник команды',
  'tovima.containers.TezkViewScreen.addTeam': 'Добавить команду',
  'tovima.components.ItemHeader.menu': 'Меню',

  'tovima.components.MediaStrip.add': 'Добавить фото',
  'tovima.components.MediaStrip.photo': 'Фото {number}',

  'tovima.components.NotFoundComponent.title': 'Здесь ничего нет',
  'tovima.components.NotFoundComponent.content': 'Материал, который вы ищете, удален',

  'tovima.components.PhotoEditor.done': 'Готово',
  'tovima.components.PhotoEditor.freeShape': 'Свободно',
  'tovima.components.PhotoEditor.mirror': 'Отразить',
  'tovima.components.PhotoEditor.reset': 'Сбросить',
  'tovima.components.PhotoEditor.turn': 'Повернуть',
  'tovima.components.PhotoEditor.draw': 'Рисовать',
  'tovima.components.PhotoEditor.undo': 'Отменить',
  'tovima.components.PhotoEditor.red': 'Красный',
  'tovima.components.PhotoEditor.yellow': 'Желтый',
  'tovima.components.PhotoEditor.blue': 'Синий',
  'tovima.components.PhotoEditor.white': 'Белый',
  'tovima.components.PhotoEditor.black': 'Черный',

  'tovima.components.Picker.doneLabel': 'Готово',
  'tovima.components.Picker.placeholder': 'Выберите вариант ...',

  'tovima.components.RefreshButton.refresh': 'Обновить',

  'tovima.components.RoutineItem.creationDateLabel': 'Начат: {humanizedDate}',
  'tovima.components.RoutineItem.completionDateLabel': 'Завершен: {humanizedDate}',
  'tovima.components.RoutineItem.noTypeLabel': 'Без типа',

  'tovima.components.SearchBar.clear': 'Очистить поиск',
  'tovima.components.SearchBar.filters': 'Фильтры',

  'tovima.containers.SyncStatusBadge.errorTitle': 'Что-то пошло не так',
  'tovima.containers.SyncStatusBadge.errorMessage':
    'При синхронизации произошла ошибка.\n\nПодробности: {details}',
  'tovima.containers.SyncStatusBadge.goesOnMessage': 'Приложение само продолжает попытки.',
  'tovima.containers.SyncStatusBadge.retryButton': 'Повторить',
  'tovima.containers.SyncStatusBadge.cancelButton': 'Отмена',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationTitle': 'Сохранено на устройстве',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationMessage':
    'Интернета не было, поэтому данные сохранены на вашем устройстве.\n\nКак только появится устойчивая связь, они будут отправлены и вы сможете поделиться ими с командой.',

  'tovima.containers.TeamListScreen.TeamListItem.members':
    '{number, plural, one {# участник} few {# участника} many {# участников} other {# участника}}',
  'tovima.containers.TeamListScreen.TeamListItem.leader': 'Руководитель',

  'tovima.components.TeskFeedCard.like': 'Нравится, {total}',
  'tovima.components.TeskFeedCard.comments': 'Комментарии, {total}',
  'tovima.components.TeskFeedCard.share': 'Поделиться, {total}',

  'tovima.components.NotLoaded.title': 'Не удалось загрузить',
  'tovima.components.NotLoaded.offline': 'Подключите телефон к интернету и попробуйте еще раз.',
  'tovima.components.NotLoaded.retry': 'Повторить',
  'tovima.components.TeskOfflineState.title': 'Не удалось загрузить улучшение',
  'tovima.components.TeskOfflineState.message':
    'Связь слабая или отсутствует.\nПопробуйте еще раз позже.',

  'tovima.components.TranslatedContentIndicator.translatedTitle':
    'Переведено. Язык оригинала: {language}',

  'tovima.components.commentCard.translateComment': 'Перевести комментарий',
  'tovima.components.commentCard.seeOriginal': 'Показать оригинал ( {lang} )',
  'tovima.components.commentCard.replyButton': 'Ответить',

  'tovima.hocs.withDiscardChangesConfirmation.discardChanges': 'Не сохранять',
  'tovima.hocs.withDiscardChangesConfirmation.discardMessage':
    'Последние изменения пропадут. Отменить это нельзя.',
  'tovima.hocs.withDiscardChangesConfirmation.saveChangesOptions': 'Сохранить и закрыть',

  'tovima.hocs.withImagePicking.errorTitle': 'Не удалось сделать фото',
  'tovima.hocs.withImagePicking.errorMessage': 'Попробуйте еще раз.',
  'tovima.hocs.withImagePicking.errorPickingImageTitle': 'Не удалось выбрать фото из галереи',
  'tovima.hocs.withImagePicking.errorPickingImageMessage': 'Подробности: {errorMessage}',
  'tovima.hocs.withImagePicking.deleteConfirmationTitle': 'Удалить фото?',
  'tovima.hocs.withImagePicking.deleteConfirmationMessage':
    'Вы действительно хотите удалить это фото?',
  'tovima.hocs.withImagePicking.deleteButton': 'Удалить',
  'tovima.hocs.withImagePicking.cancelButton': 'Отмена',

  'tovima.hocs.withImagesManagement.errorTitle': 'Не удалось сделать фото',
  'tovima.hocs.withImagesManagement.errorMessage': 'Попробуйте еще раз.',
  'tovima.hocs.withImagesManagement.errorPickingImageTitle': 'Не удалось выбрать фото из галереи',
  'tovima.hocs.withImagesManagement.errorPickingImageMessage': 'Подробности: {errorMessage}',
  'tovima.hocs.withImagesManagement.errorImageSizeMessage':
    'Выбранное фото больше {maxImageSize} МБ.\nВыберите другое.',
  'tovima.hocs.withImagesManagement.deleteConfirmationTitle': 'Удалить фото?',
  'tovima.hocs.withImagesManagement.deleteConfirmationMessage':
    'Вы действительно хотите удалить это фото?',
  'tovima.hocs.withImagesManagement.deleteButton': 'Удалить',
  'tovima.hocs.withImagesManagement.cancelButton': 'Отмена',
  'tovima.hocs.withImagesManagement.takePhoto': 'Сделать фото',
  'tovima.hocs.withImagesManagement.selectFromGallery': 'Выбрать из галереи',

  'tovima.containers.AccountLocation.businessUnitLabel': 'Бизнес-единица',
  'tovima.containers.AccountLocation.countryLabel': 'страна',
  'tovima.containers.AccountLocation.siteLabel': 'площадка',
  'tovima.containers.AccountLocation.continueButton': 'Продолжить',

  'tovima.containers.AccountSelector.noResults': 'Никого не найдено',
  'tovima.containers.AccountSelector.searchTermNoResult':
    'По запросу « {searchInputText} » ничего не найдено.',
  'tovima.containers.AccountSelector.inactiveUsersMessage':
    'Среди выбранных есть те, кто еще не активировал учетную запись Mendu. Пригласите их присоединиться.',
  'tovima.containers.AccountSelector.inactiveUsersTitle': 'Не активированы: ',
  'tovima.containers.AccountSelector.inactiveUsersActionClose': 'Закрыть',
  'tovima.containers.AccountSelector.teamBannnerMessage':
    'Показаны участники команды " {teamName} ". Если вам нужен кто-то другой, воспользуйтесь поиском выше.',

  'tovima.containers.AddTeskTeam.coach': 'выбор куратора',
  'tovima.containers.AddTeskTeam.collaborator': 'Участник команды',
  'tovima.containers.AddTeskTeam.title': 'команда',
  'tovima.containers.AddTeskTeam.mainAction': 'Сохранить',
  'tovima.containers.AddTeskTeam.searchInputPlaceholder': 'Имя или эл. почта',
  'tovima.containers.AddTeskTeam.coachLoadBalance':
    'Обучение {currentLoad} {maxLoad, plural, =0 {tesks} =1 {of # tesk} other {of # tesks}}',
  'tovima.containers.AddTeskTeam.collaboratorLimitMessage':
    'Можно добавить не более 5 участников команды',
  'tovima.containers.AddTeskTeam.noResults': 'Никого не найдено',
  'tovima.containers.AddTeskTeam.searchTermNoResult':
    'По запросу «{searchTerm}» ничего не найдено.',
  'tovima.containers.AddTeskTeam.inactiveUsersMessage':
    'Среди выбранных есть те, кто еще не активировал учетную запись Mendu. Пригласите их присоединиться.',
  'tovima.containers.AddTeskTeam.inactiveUsersTitle': 'Не активированы: ',
  'tovima.containers.AddTeskTeam.inactiveUsersActionClose': 'Закрыть',
  'tovima.containers.AddTeskTeam.showingTeamMembersMessage':
    'Сначала в списке идут участники ваших команд. Если вам нужен кто-то другой, найдите его по имени.',
  'tovima.containers.AddTeskTeam.showingTeamMembersActionClose': 'Понятно',

  'tovima.containers.Camera.errorTakingPhotoTitle': 'Не удалось сделать фото',
  'tovima.containers.Camera.tryAgainMessage': 'Попробуйте еще раз.',
  'tovima.containers.Camera.errorPermissionTitle': 'Разрешите приложению снимать и сохранять фото',
  'tovima.containers.Camera.flash':
    'Вспышка: {flashMode, select, on {включена} off {выключена} other {авто}}',
  'tovima.containers.Camera.switchCamera': 'Сменить камеру',

  'tovima.containers.ChallengeFormScreen.createTitle': 'Новый вызов',
  'tovima.containers.ChallengeFormScreen.create': 'Создать',
  'tovima.containers.ChallengeFormScreen.editTitle': 'Изменить вызов',
  'tovima.containers.ChallengeFormScreen.edit': 'Сохранить',
  'tovima.containers.ChallengeFormScreen.save': 'Сохранить',
  'tovima.containers.ChallengeFormScreen.attributes': 'Местоположение',
  'tovima.containers.ChallengeFormScreen.tags': 'Ключевые слова',
  'tovima.containers.ChallengeFormScreen.challengeName': 'Название*',
  'tovima.containers.ChallengeFormScreen.category': 'Категория',
  'tovima.containers.ChallengeFormScreen.objective': 'Задача',
  'tovima.containers.ChallengeFormScreen.kpi': 'KPI',
  'tovima.containers.ChallengeFormScreen.startDate': 'Дата начала',
  'tovima.containers.ChallengeFormScreen.finishDate': 'Дата окончания*',
  'tovima.containers.ChallengeFormScreen.description': 'описание',
  'tovima.containers.ChallengeFormScreen.addRewards': 'Добавить награду',
  'tovima.containers.ChallengeFormScreen.rewards': 'Награды',
  'tovima.containers.ChallengeFormScreen.attributesCounter':
    '{attributeName} {attributesCount, plural, =1 {} other {and {attributesCountMinusOne} more}}',
  'tovima.containers.ChallengeFormScreen.creatingChallenge': 'Вызов создается',
  'tovima.containers.ChallengeFormScreen.updatingChallenge': 'Вызов обновляется',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesText1':
    'Задач пока нет. Их можно добавить в веб-приложении, в настройках организации.',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesLabelText': 'Задача',
  'tovima.containers.ChallengeFormScreen.invalidCharacterError':
    "Чтобы продолжить, удалите символ '{invalidCharacter}'",

  'tovima.containers.ChallengeSettingsLocation.applyButton': 'Применить',

  'tovima.containers.ChallengeSettingsTags.applyButton': 'Применить',

  'tovima.containers.ChallengeCommentsList.noCommentsFoundTitle': 'К этому вызову нет комментариев',

  'tovima.containers.ChallengeInfo.status.active': 'Идет',
  'tovima.containers.ChallengeInfo.status.startsSoon': 'Скоро начнется',
  'tovima.containers.ChallengeInfo.status.closed': 'Завершен',
  'tovima.containers.ChallengeInfo.startDate': 'Дата начала',
  'tovima.containers.ChallengeInfo.finishDate': 'Дата окончания',
  'tovima.containers.ChallengeInfo.description': 'описание',
  'tovima.containers.ChallengeInfo.owner': 'владелец',
  'tovima.containers.ChallengeInfo.kpi': 'KPI',
  'tovima.containers.ChallengeInfo.category': 'Категория',
  'tovima.containers.ChallengeInfo.objective': 'Задача',
  'tovima.containers.ChallengeInfo.location': 'Местоположение',
  'tovima.containers.ChallengeInfo.tags': 'Ключевые слова',
  'tovima.containers.ChallengeInfo.rewards': 'Награды',

  'tovima.containers.ChallengesTeskList.emptyStateTitle': 'В этом вызове пока нет улучшений',

  'tovima.containers.ChallengeViewScreen.edit': 'Изменить',
  'tovima.containers.ChallengeViewScreen.tesks': 'Улучше\u00adния',
  'tovima.containers.ChallengeViewScreen.comments': 'Коммен\u00adтарии',
  'tovima.containers.ChallengeViewScreen.info': 'Сведения',
  'tovima.containers.ChallengeViewScreen.delete': 'Удалить',
  'tovima.containers.ChallengeViewScreen.cancel': 'Отмена',
  'tovima.containers.ChallengeViewScreen.addNewTesk': 'Добавить улучшение',
  'tovima.containers.ChallengeViewScreen.isDeleting': 'Вызов удаляется',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationTitle': 'Удалить вызов?',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationMessage':
    'Вы действительно хотите удалить этот вызов?',
  'tovima.containers.ChallengeViewScreen.noChallenge': 'Здесь нет вызовов.',
  'tovima.containers.ChallengeViewScreen.challengeHasBeenRemoved':
    'Вызов, который вы ищете, удален.',

  'tovima.containers.ConfirmAccountLocationScreen.headerTitle':
    'Чтобы продолжить работу с Mendu, подтвердите местоположение',
  'tovima.containers.ConfirmAccountLocationScreen.logout': 'Выйти',

  'tovima.containers.ConnectivityIndicator.offlineTitle': 'Нет сети',

  'tovima.containers.CreateImprovementIdeaScreen.title': 'Новая идея',
  'tovima.containers.CreateImprovementIdeaScreen.createButton': 'Создать',
  'tovima.containers.CreateImprovementIdeaScreen.placeholder': 'Название идеи улучшения',

  'tovima.containers.CreateQuickAction.title': 'Новое действие',
  'tovima.containers.CreateQuickAction.createButton': 'Создать',
  'tovima.containers.CreateTesk.titleMissing': 'Нет названия.',
  'tovima.containers.CreateQuickAction.placeholder': 'Название быстрого действия',

  'tovima.components.InputFinancial.status.monthlyLabel': '/ мес.',

  'tovima.containers.ProfileLocationsScreen.applyButton': 'Применить',

  'tovima.Profile.EditPersonalInformation.title': 'Личные данные',
  'tovima.Profile.EditPersonalInformation.save': 'Сохранить',
  'tovima.Profile.EditPersonalInformation.firstNameLabel': 'Имя',
  'tovima.Profile.EditPersonalInformation.firstNamePlaceholder': 'Иван',
  'tovima.Profile.EditPersonalInformation.lastNameLabel': 'Фамилия',
  'tovima.Profile.EditPersonalInformation.lastNamePlaceholder': 'Петров',
  'tovima.Profile.EditPersonalInformation.nicknameLabel': 'Как к вам обращаться',
  'tovima.Profile.EditPersonalInformation.nicknamePlaceholder': 'Ваня',
  'tovima.Profile.EditPersonalInformation.emailLabel': 'Эл. почта',
  'tovima.Profile.EditPersonalInformation.jobPositionLabel': 'Должность',
  'tovima.Profile.EditPersonalInformation.jobPositionPlaceholder': 'Мастер сборочного участка',
  'tovima.Profile.EditPersonalInformation.employeIdLabel': 'Табельный номер',
  'tovima.Profile.EditPersonalInformation.employeeIdPlaceholder': '153682',
  'tovima.Profile.EditPersonalInformation.locationLabel': 'Местоположение',
  'tovima.Profile.EditPersonalInformation.tagsLabel': 'Ключевые слова',
  'tovima.Profile.EditPersonalInformation.requiredField': 'Это поле обязательно.',
  'tovima.Profile.EditPersonalInformation.invalidCharacterError':
    "Чтобы продолжить, удалите символ '{invalidCharacter}'",

  'tovima.containers.ProfileTags.applyButton': 'Применить',

  'tovima.containers.Profile.EditSkills.editSkills': 'Изменить навыки',
  'tovima.containers.Profile.EditSkills.save': 'Сохранить',
  'tovima.containers.Profile.EditSkills.addANewSkill': 'Добавьте навык',
  'tovima.containers.Profile.EditSkills.addButton': 'Добавить',
  'tovima.containers.Profile.EditSkills.skillAlreadyExists': 'Такой навык уже есть',
  'tovima.containers.Profile.EditSkills.invalidCharacterError':
    "Чтобы продолжить, удалите символ '{invalidCharacter}'",

  'tovima.components.EditTextProperty.invalidCharacterError':
    "Чтобы продолжить, удалите символ '{invalidCharacter}'",

  'tovima.containers.TeskCard.challengeStarts': 'Начнется {formattedDate}',
  'tovima.containers.TeskCard.challengeEnds': 'Завершится {formattedDate}',
  'tovima.containers.TeskCard.challengeClosed': 'Завершен {formattedDate}',
  'tovima.containers.TeskCard.tesk':
    '{tesksQty, plural, one {# улучшение} few {# улучшения} many {# улучшений} other {# улучшения}}',

  'tovima.containers.ExplorerScreen.tesksTabTitle': 'Улучше\u00adния',
  'tovima.containers.ExplorerScreen.challengesTabTitle': 'Вызовы',
  'tovima.containers.ExplorerScreen.usersTabTitle': 'Люди',

  'tovima.containers.ExplorerScreen.ListEmptyState.title': 'Здесь пока пусто',
  'tovima.containers.ExplorerScreen.ListEmptyState.message':
    'Создайте улучшение или примите участие в вызове',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchTitle': 'Ничего не найдено',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchMessage': 'Попробуйте другие слова',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineTitle': 'Ничего не найдено',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineMessage':
    'Среди данных на устройстве ничего не найдено.\nПодключите телефон к интернету и попробуйте еще раз.',

  'tovima.containers.FilterTeskScreen.filtersTabTitle': 'Фильтры',
  'tovima.containers.FilterTeskScreen.groupsTabTitle': 'Группы',
  'tovima.containers.FilterTeskScreen.header.apply': 'Применить',

  'tovima.containers.FilterTeskScreen.GroupRow.details': 'Подробнее: {title}',

  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateTitle': 'Здесь пока пусто...',
  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateText': 'Групп нет',
  'tovima.containers.FilterTeskScreen.GroupsTab.alreadySelectedFilter':
    'Если выбрать группу, фильтр сбросится и список улучшений обновится.',

  'tovima.containers.FilterTeskScreen.WarningBanner.close': 'Закрыть',

  'tovima.containers.FilterTeskScreen.FiltersTab.group': 'Группа',
  'tovima.containers.FilterTeskScreen.FiltersTab.myTeams': 'Мои команды',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType': 'Тип улучшения',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.improvementIdea': 'Идея улучшения',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.quickAction': 'Быстрое действие',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.all': 'Все',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition': 'Состояние',
  'tovima.containers.FilterTeskScreen.FiltersTab.category': 'Категория',
  'tovima.containers.FilterTeskScreen.FiltersTab.myrole': 'Моя роль',
  'tovima.containers.FilterTeskScreen.FiltersTab.area': 'Участок',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.inprogress': 'В ходе выполнения',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.readytoimplement': 'Не внедрено',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.learned': 'Урок извлечен',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.completed': 'Завершено',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.mytesks': 'Владелец',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.coaching': 'Куратор',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.collaborate': 'Участник команды',
  'tovima.containers.FilterTeskScreen.FiltersTab.alreadySelectedGroup':
    'Если выбрать фильтр, группа сбросится и список улучшений обновится.',

  'tovima.containers.FindingScreen.AddressFindingScreen.whatDidYouDo': 'Что вы сделали?',
  'tovima.containers.FindingScreen.AddressFindingScreen.addressFinding': 'Отработать находку',
  'tovima.containers.FindingScreen.AddressFindingScreen.markAsResolved': 'Отметить отработанной',
  'tovima.containers.FindingScreen.AddressFindingScreen.syncPending':
    'Чтобы отметить находку отработанной, сначала дождитесь ее синхронизации.',
  'tovima.containers.FindingScreen.AddressFindingScreen.creatingTesk': 'Улучшение создается...',
  'tovima.containers.FindingScreen.AddressFindingScreen.invalidCharacterError':
    "Чтобы продолжить, удалите символ '{invalidCharacter}'",

  'tovima.containers.FindingAssigneesScreen.accountsLimitMessage':
    'Ответственных может быть не больше {limit}',

  'tovima.containers.FindingScreen.EditFindingScreen.editFinding': 'Изменить находку',
  'tovima.containers.FindingScreen.EditFindingScreen.situation': 'Название находки',
  'tovima.containers.FindingScreen.EditFindingScreen.selectOption': 'Выберите ответственных',
  'tovima.containers.FindingScreen.EditFindingScreen.resolutionFlow': 'Способ отработки',
  'tovima.containers.FindingScreen.EditFindingScreen.invalidCharacterError':
    "Чтобы продолжить, удалите символ '{invalidCharacter}'",
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundTitle': 'Находка обновлена',
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundMessage':
    'Находка, которую вы ищете, синхронизирована, и здесь ее данных больше нет.',

  'tovima.containers.FindingScreen.OfflineAlert.alertDescription':
    'Связь пропала.\nБез интернета доступны не все функции.',
  'tovima.containers.FindingScreen.OfflineAlert.learnMore': 'Подробнее',

  'tovima.containers.FindingScreen.deleteFindingConfirmationTitle': 'Удалить находку?',
  'tovima.containers.FindingScreen.deleteFindingConfirmationMessage':
    'Находка будет удалена сразу. Отменить это нельзя.',
  'tovima.containers.FindingScreen.completedAlertText':
    'Эта находка уже отработана. Нажмите, чтобы увидеть результат.',
  'tovima.containers.FindingScreen.inProgressAlertText':
    'Эта находка в работе. Нажмите, чтобы узнать, как идут дела.',
  'tovima.containers.FindingScreen.findingNotFoundTitle': 'Находка обновлена',
  'tovima.containers.FindingScreen.findingNotFoundMessage':
    'Находка, которую вы ищете, синхронизирована, и здесь ее данных больше нет.',
  'tovima.containers.FindingScreen.creatingTesk': 'Улучшение создается...',

  'tovima.containers.FindingsToAddress.title': 'Находки к отработке',
  'tovima.containers.FindingsToAddress.emptyStateTitle': 'Все готово!',
  'tovima.containers.FindingsToAddress.emptyStateMessage': 'Все находки отработаны.\nХорошего дня!',

  'tovima.containers.ForgotPasswordScreen.emailOrUsernameTextInputLabel':
    'Эл. почта или имя пользователя',
  'tovima.containers.ForgotPasswordScreen.headerTitle': 'Забыли пароль?',
  'tovima.containers.ForgotPasswordScreen.instructionsMessage':
    'Нет пароля? Мы пришлем вам письмо с инструкцией, как задать новый.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordButtonTitle': 'Восстановить пароль',
  'tovima.containers.ForgotPasswordScreen.fieldIsRequired': 'Обязательное поле',
  'tovima.containers.ForgotPasswordScreen.emailIsInvalid': 'Неверный адрес эл. почты.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordErrorModalTitle':
    'Не удалось восстановить пароль.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalTitle': 'Готово!',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalMessage':
    'Мы отправили вам письмо с инструкцией по восстановлению пароля.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordDismissModalAction': 'Закрыть',
  'tovima.containers.ForgotPasswordScreen.The_account_is_not_a_valid_account':
    'Учетной записи с таким адресом нет.',

  'tovima.sagas.checkAccountStatus.genericError': 'Что-то пошло не так. Попробуйте еще раз.',

  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.businessUnits':
    'Бизнес-единица',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.countries': 'Страна',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.sites': 'Площадка',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.areas': 'Участок',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.products': 'Продукт',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.others': 'Другое',

  'tovima.containers.HelpScreen.help_title': 'Помощь',
  'tovima.containers.HelpScreen.help_message':
    'Если возникли трудности или нужна помощь, напишите нам в чат или загляните в центр поддержки: там собраны ответы на частые вопросы.',
  'tovima.containers.HelpScreen.helpCenterMessage':
    'Если возникли трудности, загляните в центр поддержки: там собраны ответы на частые вопросы.',
  'tovima.containers.HelpScreen.help_center': 'Центр поддержки',
  'tovima.containers.HelpScreen.chat': 'Чат с поддержкой',

  'tovima.containers.TermsOfServiceAlert.termsOfService': 'Условия использования',
  'tovima.containers.TermsOfServiceAlert.message': 'Почти готово! Чтобы начать, примите:',
  'tovima.containers.TermsOfServiceAlert.ourTermsOfService': 'Наши условия использования',
  'tovima.containers.TermsOfServiceAlert.ourPrivacyPolicy': 'Нашу политику конфиденциальности',
  'tovima.containers.TermsOfServiceAlert.yourOrganizationTerms':
    'Условия использования вашей организации',
  'tovima.containers.TermsOfServiceAlert.acceptButton': 'Принять',
  'tovima.containers.TermsOfServiceAlert.logOutButton': 'Выйти',

  'tovima.containers.MainScreen.routineCardTitle': 'Обходы',
  'tovima.containers.MainScreen.routineCardMessage':
    'На старт, внимание, марш! Пора начать новый обход и найти, что можно улучшить.',
  'tovima.containers.MainScreen.routineCardAction': 'К обходам',
  'tovima.containers.MainScreen.improvementIdea': 'Идея улучшения',
  'tovima.containers.MainScreen.quickAction': 'Быстрое действие',
  'tovima.containers.MainScreen.challenge': 'Вызов',
  'tovima.containers.MainScreen.quickActionEmptyState':
    'Оглянитесь вокруг: что-то лежит не на месте? Есть угроза безопасности? Исправьте это!',
  'tovima.containers.MainScreen.improvementIdeaEmptyState':
    'Знаете, как упростить или улучшить свою работу? Улучшение на 1 % начинается здесь!',
  'tovima.containers.MainScreen.challengeEmptyState':
    'Надоело снова и снова видеть одну и ту же проблему? Позовите команду искать решение!',
  'tovima.containers.MainScreen.validateIdeas': 'Подтвердить идеи',
  'tovima.containers.MainScreen.validateIdeasDescription':
    'Проверьте, нет ли идей, которые ждут вашего подтверждения.',
  'tovima.containers.MainScreen.goToValidations': 'К подтверждениям',
  'tovima.containers.MainScreen.create': 'Создать',
  'tovima.containers.MainScreen.activeChallenges': 'Текущие вызовы',
  'tovima.containers.MainScreen.ideasInProgress': 'Текущие улучшения',
  'tovima.containers.MainScreen.myTeamsInProgressTesks': 'Текущие улучшения моих команд',
  'tovima.containers.MainScreen.offlineTesks': 'Улучшения на устройстве',
  'tovima.containers.MainScreen.findingsToAddress': 'Находки к отработке',
  'tovima.containers.MainScreen.seeAll': 'Все',
  'tovima.containers.MainScreen.ends': 'завершится',
  'tovima.containers.MainScreen.hello': 'Здравствуй\u00adте, {name}!',
  'tovima.containers.MainScreen.welcomeBack': 'С возвращением!',
  'tovima.containers.MainScreen.headerSubtitle':
    'Культуру создают ваши дела. Что вы сделаете сегодня?',
  'tovima.containers.MainScreen.goToProfile': 'Открыть профиль',
  'tovima.containers.MainScreen.addPicture': 'Добавьте свое фото',
  'tovima.containers.MainScreen.lastUpdate': 'Последнее изменение',
  'tovima.containers.MainScreen.offlineAlert':
    'Связь пропала. Без интернета доступны не все функции.',
  'tovima.containers.MainScreen.offlineLearnMore': 'Подробнее',

  'tovima.components.ImageGallery.title': 'Фото',
  'tovima.components.ImageGallery.error': 'Не удалось загрузить фото.',

  'tovima.containers.AdjustTeskScreen.in_progress': 'в ходе выполнения',
  'tovima.containers.AdjustTeskScreen.complete': 'Этап завершен',
  'tovima.containers.AdjustTeskScreen.solution_question': 'В чем решение?',
  'tovima.containers.AdjustTeskScreen.solution_question_placeholder':
    'Что изменится в стандарте, процессе, чек-листе, конструкции и т. д., чтобы решение закрепилось?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationLabel': 'Чего не хватает?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationPlaceholder':
    'Напишите, почему это решение не внедрено.',
  'tovima.containers.AdjustTeskScreen.save_action': 'Сохранить',
  'tovima.containers.AdjustTeskScreen.missing_fields_validation':
    'Не все заполнено. Чтобы продолжить, заполните поля предыдущего этапа.',
  'tovima.containers.AdjustTeskScreen.missingFieldsActionValidation': 'Заполнить',
  'tovima.containers.AdjustTeskScreen.suggestTitle': 'Предложите это улучшение для другого места',
  'tovima.containers.AdjustTeskScreen.tagsScreenTitle': 'Другое место',
  'tovima.containers.AdjustTeskScreen.completeTeskLabel': 'Отметить улучшение завершенным',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogTitle': 'Ура!',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogMessage':
    'Вы успешно завершили этот Tesk. Хотите указать, какой эффект он дал?',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogOkButton': 'К итогам',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogCloseButton': 'Закрыть',

  'tovima.containers.CheckTeskScreen.alertTitle': 'Отметить «Урок извлечен»?',
  'tovima.containers.CheckTeskScreen.alertMessage':
    'Если отметить, что урок извлечен, данные следующих этапов будут удалены. Продолжить?',
  'tovima.containers.CheckTeskScreen.alertProceed': 'Продолжить',
  'tovima.containers.CheckTeskScreen.alertCancel': 'Отмена',
  'tovima.containers.CheckTeskScreen.in_progress': 'В ходе выполнения',
  'tovima.containers.CheckTeskScreen.complete': 'Этап завершен',
  'tovima.containers.CheckTeskScreen.experiment_question': 'Проба удалась?',
  'tovima.containers.CheckTeskScreen.learn_question': 'Чему вы научились?',
  'tovima.containers.CheckTeskScreen.placeholder':
    'Мы учимся на неудачах. Что бы вы сделали иначе в следующий раз? Что оказалось неожиданным?',
  'tovima.containers.CheckTeskScreen.missing_fields':
    'Не все заполнено. Чтобы продолжить, заполните поля предыдущего этапа.',
  'tovima.containers.CheckTeskScreen.missing_fields_action': 'Заполнить',
  'tovima.containers.CheckTeskScreen.finish_action': 'Завершить улучшение',
  'tovima.containers.CheckTeskScreen.modal_title': 'Теперь вы знаете больше',
  'tovima.containers.CheckTeskScreen.modal_message':
    'Проба не удалась, зато сегодня мы узнали что-то новое.\n\nХотите создать новое улучшение?',
  'tovima.containers.CheckTeskScreen.button_yes': 'Да',
  'tovima.containers.CheckTeskScreen.button_no': 'Нет',
  'tovima.containers.CheckTeskScreen.save': 'Сохранить',

  'tovima.containers.DoTeskScreen.labelInProgress': 'В ходе выполнения',
  'tovima.containers.DoTeskScreen.labelComplete': 'Этап завершен',
  'tovima.containers.DoTeskScreen.title': 'Что вы сделали?',
  'tovima.containers.DoTeskScreen.missingFieldsMessage':
    'Чтобы начать этот этап, добавьте куратора.',
  'tovima.containers.DoTeskScreen.missingFieldsAction': 'Добавить куратора',
  'tovima.containers.DoTeskScreen.missingFieldsActionValidation': 'Заполнить',
  'tovima.containers.DoTeskScreen.save': 'Сохранить',
  'tovima.containers.DoTeskScreen.placeholder':
    'Попробуйте идею или ее часть в деле. Можно ли собрать самый простой прототип или модель? Попробовать дешевле, чем анализировать!',
  'tovima.containers.DoTeskScreen.missing_fields_validation':
    'Не все заполнено. Чтобы продолжить, заполните поля предыдущего этапа.',

  'tovima.containers.TezkViewScreen.plan.problem': 'В чем проблема?',
  'tovima.containers.TezkViewScreen.plan.problemPlaceholder':
    'Кратко и ясно опишите, что команде предстоит решить. Хорошо описанная проблема наполовину решена.',
  'tovima.containers.TezkViewScreen.plan.idea': 'В чем идея?',
  'tovima.containers.TezkViewScreen.plan.ideaPlaceholder':
    'Как уменьшить, устранить или предотвратить проблему? Можно ли убрать ее первопричину? С какого шага лучше начать?',
  'tovima.containers.TezkViewScreen.plan.result': 'Что это даст?',
  'tovima.containers.TezkViewScreen.plan.resultPlaceholder':
    'Что произойдет, если внедрить вашу идею? Опишите пользу или улучшение, которого можно добиться. Можно ли выразить это в цифрах?',
  'tovima.containers.TezkViewScreen.plan.inProgress': 'В ходе выполнения',
  'tovima.containers.TezkViewScreen.plan.complete': 'Этап завершен',
  'tovima.containers.TezkViewScreen.plan.category': 'Выберите категории',
  'tovima.containers.TezkViewScreen.plan.categoryScreenTitle': 'Категория',
  'tovima.containers.TezkViewScreen.plan.next': 'Далее',
  'tovima.containers.TezkViewScreen.plan.save': 'Сохранить',

  'tovima.containers.ImprovementIdeaViewScreen.review.optionalStage': 'Необязательно',
  'tovima.containers.ImprovementIdeaViewScreen.review.stageComplete': 'Этап завершен',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetaryDescription':
    '{amount} {currency} / мес.',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetarySuffix': '{currency} / мес.',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionTitle':
    'Насколько снизились затраты?',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionLabel':
    'Насколько снизились затраты?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCostReductionTitle': 'Снижение затрат',
  'tovima.containers.ImprovementIdeaViewScreen.review.revenueTitle':
    'Сколько получено новой выручки?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueLabel':
    'Сколько примерно получено выручки?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueTitle': 'Выручка',
  'tovima.containers.ImprovementIdeaViewScreen.review.investmentTitle': 'Сколько вложено средств?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentLabel':
    'Сколько вложено средств?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentTitle': 'Вложения',
  'tovima.containers.ImprovementIdeaViewScreen.review.estimationExplanationTitle':
    'Как вы оценили пользу?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationPlaceholder':
    'Например, опишите, что получилось хорошо и что могло бы получиться еще лучше.',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationTitle':
    'Оценка пользы',
  'tovima.containers.ImprovementIdeaViewScreen.review.categoriesTitle':
    'Какая польза для компании?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCategoriesTitle': 'Польза',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionTitle': 'Экономия времени',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionLabel':
    'Сколько времени вы сэкономили?',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedTitle': 'Затраты времени',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedLabel':
    'Сколько времени вы потратили?',

  'tovima.containers.TezkViewScreen.teskSettings': 'Сведения',
  'tovima.containers.TezkViewScreen.share': 'Поделиться',
  'tovima.containers.TezkViewScreen.addToChallenge': 'Добавить в вызов',
  'tovima.containers.TezkViewScreen.comments': 'Комментарии',
  'tovima.containers.TezkViewScreen.notes': 'Заметки',
  'tovima.containers.TezkViewScreen.validate': 'Подтвердить',
  'tovima.containers.TezkViewScreen.delete': 'Удалить',
  'tovima.containers.TezkViewScreen.plan': '{context, select, pdca {План} mendu {Описание}}',
  'tovima.containers.TezkViewScreen.do': '{context, select, pdca {Действие} mendu {Проба}}',
  'tovima.containers.TezkViewScreen.check': '{context, select, pdca {Проверка} mendu {Проверка}}',
  'tovima.containers.TezkViewScreen.adjust': '{context, select, pdca {Коррекция} mendu {Развитие}}',
  'tovima.containers.TezkViewScreen.review': 'Итоги',
  'tovima.containers.TezkViewScreen.points':
    '{points, plural, one {# балл} few {# балла} many {# баллов} other {# балла}}',
  'tovima.containers.TezkViewScreen.improvementIdea': 'Идея улучшения',
  'tovima.containers.TezkViewScreen.title': 'Удалить улучшение?',
  'tovima.containers.TezkViewScreen.message':
    'Вы действительно хотите удалить это улучшение? Отменить это нельзя.',
  'tovima.containers.TezkViewScreen.deleteButton': 'Удалить',
  'tovima.containers.TezkViewScreen.cancelButton': 'Отмена',
  'tovima.containers.TezkViewScreen.deleteError': 'Не удалось удалить улучшение.',
  'tovima.containers.TezkViewScreen.unsyncContentAlert':
    'Часть данных еще не отправлена. Мы отправим их, когда появится интернет.',
  'tovima.containers.TezkViewScreen.understoodUnsyncContentAlert': 'Понятно',
  'tovima.containers.TezkViewScreen.notFoundTeskTitle': 'Здесь нет улучшений',
  'tovima.containers.TezkViewScreen.notFoundTeskMessage': 'Улучшение, которое вы ищете, удалено.',
  'tovima.containers.TezkViewScreen.teskFromFindingMessage':
    'Воспользуйтесь этой возможностью: разберитесь в проблеме, попробуйте решение и сделайте выводы.',
  'tovima.containers.TezkViewScreen.translatingTesk': 'Идея улучшения переводится...',
  'tovima.containers.TezkViewScreen.loadingTesk': 'Идея улучшения загружается...',

  'tovima.profileScreen.Account.language': 'Язык',
  'tovima.profileScreen.Account.save': 'Сохранить',
  'tovima.profileScreen.Account.changingLangMessage': 'Язык меняется...',

  'tovima.containers.LocationScreen.businessUnit': 'Бизнес-единица',
  'tovima.containers.LocationScreen.country': 'Страна',
  'tovima.containers.LocationScreen.mainAction': 'Сохранить',
  'tovima.containers.LocationScreen.missingFieldsMessage': 'Укажите местоположение полностью.',
  'tovima.containers.LocationScreen.missingFieldsTitle': 'Не все заполнено.',
  'tovima.containers.LocationScreen.site': 'Площадка',
  'tovima.containers.LocationScreen.title': 'Местоположение',
  'tovima.containers.LocationScreen.attributesCounter':
    '{attributeName}{attributesCount, plural, =1 {} other { и еще {attributesCountMinusOne}}}',
  'tovima.containers.LocationScreen.applyButton': 'Применить',

  'tovima.containers.LoginScreen.headerTitle': 'Вход',
  'tovima.containers.LoginScreen.emailOrUsernameTextInputLabel': 'Эл. почта или имя пользователя',
  'tovima.containers.LoginScreen.continueButton': 'Продолжить',
  'tovima.containers.LoginScreen.loadingLabel': 'Загрузка...',
  'tovima.containers.LoginScreen.fieldIsRequired': 'Это поле обязательно',
  'tovima.containers.LoginScreen.emailOrUsernameIsInvalid':
    'Неверная эл. почта или имя пользователя',
  'tovima.containers.LoginScreen.alternativeLoginsLabel': 'или войдите через',
  'tovima.containers.LoginScreen.continueWithGoogle': 'Google',
  'tovima.containers.LoginScreen.continueWithMicrosoft': 'Microsoft',
  'tovima.containers.LoginScreen.auth0Button': 'Войти через SSO',
  'tovima.containers.LoginScreen.helpButtonMessage': 'Нужна помощь?',

  'tovima.containers.MediaManagementScreen.title': 'Добавить фото',
  'tovima.containers.MediaManagementScreen.description':
    'Можно добавить {maxImages, plural, =1 {одно фото} other {до # фото}}.',
  'tovima.containers.MediaManagementScreen.saveButton': 'Сохранить',

  'tovima.containers.NotesScreen.inputPlaceholder': 'Напишите заметку',
  'tovima.containers.NotesScreen.invalidCharacterError':
    "Чтобы продолжить, удалите символ '{invalidCharacter}'",
  'tovima.containers.NotesScreen.inputPlaceholderReadOnly': 'Заметок нет',

  'tovima.containers.NotificationsScreen.title': 'Уведомления',
  'tovima.containers.NotificationsScreen.noNotifications': 'Уведомлений пока нет',
  'tovima.containers.NotificationsScreen.stayTuned':
    'Здесь появятся уведомления о том, что касается вас',
  'tovima.containers.NotificationsScreen.offlineStateTitle': 'Недоступно',
  'tovima.containers.NotificationsScreen.offlineStateMessage':
    'В автономном режиме уведомления не загружаются.\nПопробуйте еще раз, когда будет устойчивая связь.',

  'tovima.components.OfflineInfo.title': 'Автономный режим',
  'tovima.components.OfflineInfo.message':
    'Интернет работает медленно или отсутствует. Некоторые разделы отключены или доступны не полностью.\n\nВы по-прежнему можете создать новый Tesk и смотреть то, что уже загружено.\n\nНовые данные сохранятся на вашем устройстве и будут помечены, пока не синхронизируются с нашими серверами.',

  'tovima.containers.PasswordScreen.headerTitle': 'Вход',
  'tovima.containers.PasswordScreen.passwordTextInputLabel ': 'Пароль',
  'tovima.containers.PasswordScreen.fieldIsRequired': 'Введите пароль',
  'tovima.containers.PasswordScreen.login': 'Войти',
  'tovima.containers.PasswordScreen.loading': 'Загрузка...',
  'tovima.containers.PasswordScreen.forgottenPassword': 'Забыли пароль?',
  'tovima.containers.PasswordScreen.resetPassword': 'Сбросить',

  'tovima.components.ProblemSolvingScreen.title': 'Решение проблем на телефоне недоступно',
  'tovima.components.ProblemSolvingScreen.content':
    'Чтобы узнать подробности, откройте наше веб-приложение.',

  'tovima.containers.Profile.About.AboutCard.about': 'О себе',
  'tovima.containers.Profile.About.AboutCard.location': 'Местоположение',
  'tovima.containers.Profile.About.AboutCard.tags': 'Ключевые слова',

  'tovima.containers.Profile.About.SkillsCard.skills': 'Навыки',
  'tovima.containers.Profile.EmptySkills.title': 'Здесь пока пусто...',
  'tovima.containers.Profile.EmptySkills.message':
    'Навыков пока нет.\nДобавьте их кнопкой «Изменить».',
  'tovima.containers.Profile.EmptySkills.messageThirdPerson': 'Навыков пока нет.',

  'tovima.containers.Profile.EmptyLatestTesks.title': 'Здесь пока пусто',
  'tovima.containers.Profile.EmptyLatestTesks.message':
    'Создайте улучшение, и в вашем профиле появится активность.',
  'tovima.containers.Profile.EmptyLatestTesks.messageThirdPerson':
    'У этого пользователя нет активности.',

  'tovima.containers.Profile.Activity.PerformanceCard.title': 'Достижения',
  'tovima.containers.Profile.Activity.PerformanceCard.hightlighted': 'Выделено',
  'tovima.containers.Profile.Activity.PerformanceCard.completed': 'Завершено',
  'tovima.containers.Profile.Activity.PerformanceCard.inProgress': 'В ходе выполнения',

  'tovima.containers.Profile.Activity.lastCompletedTesks': 'Недавно завершенные улучшения',
  'tovima.containers.Profile.Activity.recentCollabors': 'Недавно работали вместе',

  'tovima.componets.ProfileTeskCard.improvementIdea': 'Идея улучшения',
  'tovima.componets.ProfileTeskCard.quickAction': 'Быстрое действие',

  'tovima.containers.ProfileScreem.emptyState.title': 'Здесь пока пусто',
  'tovima.containers.ProfileScreem.emptyState.message':
    'Создайте улучшение, и в вашем профиле появится активность',
  'tovima.containers.ProfileScreem.emptyState.messageThirdPerson':
    'У этого пользователя нет активности',

  'tovima.containers.Profile.takePicture': 'Сделать фото',
  'tovima.containers.Profile.selectPicture': 'Выбрать фото',
  'tovima.containers.Profile.deletePicture': 'Удалить фото',
  'tovima.containers.Profile.deleteImageConfirmationTitle': 'Удалить фото профиля?',
  'tovima.containers.Profile.deleteImageConfirmationMessage':
    'Вы действительно хотите удалить фото профиля?',
  'tovima.containers.Profile.deleteButton': 'Удалить',
  'tovima.containers.Profile.cancelButton': 'Отмена',
  'tovima.containers.Profile.changePicture': 'Сменить фото профиля',
  'tovima.containers.Profile.showPicture': 'Фото профиля',
  'tovima.containers.Profile.offlineAlert':
    'Без устойчивой связи не удается загрузить последние данные вашего профиля.',
  'tovima.containers.Profile.offlineAlertThirdPerson':
    'Без устойчивой связи не удается загрузить последние данные профиля.',
  'tovima.containers.Profile.understoodOfflineAlert': 'Понятно',
  'tovima.containers.Profile.offlineTitle': 'Не удалось загрузить улучшения',
  'tovima.containers.Profile.offlineMessage':
    'Связь слабая или отсутствует.\nПопробуйте еще раз позже.',
  'tovima.containers.Profile.status.pointsLabel': 'балл.',
  'tovima.containers.Profile.status.activity': 'Актив\u00adность',
  'tovima.containers.Profile.status.myTesks': 'Улучше\u00adния',
  'tovima.containers.Profile.status.aboutMe': 'О себе',

  'tovima.containers.Profile.status.settings': 'Настройки',
  'tovima.containers.Profile.status.account': 'Учетная запись',
  'tovima.containers.Profile.status.about': 'О приложении',
  'tovima.containers.Profile.status.legalInformation': 'Правовая информация',
  'tovima.containers.Profile.status.termsOfService': 'Условия использования',
  'tovima.containers.Profile.status.privacyPolicy': 'Политика конфиденциальности',
  'tovima.containers.Profile.status.version': 'Версия {version}, сборка {buildVersion}',
  'tovima.containers.Profile.status.copyright': '© {year} Mendu. Все права защищены.',
  'tovima.containers.Profile.status.changePassword': 'Сменить пароль',
  'tovima.containers.Profile.status.language': 'Язык',
  'tovima.containers.Profile.status.emailNotifications': 'Письма с уведомлениями',
  'tovima.containers.Profile.status.emailNotificationsText':
    'Получать письма обо всем, что происходит на вашей площадке.',
  'tovima.containers.Profile.status.weeklyReport': 'Отчет за неделю',
  'tovima.containers.Profile.status.weeklyReportText':
    'Получать раз в неделю отчет о вашей активности и активности на вашей площадке.',
  'tovima.containers.Profile.status.pushNotifications': 'Push-уведомления',
  'tovima.containers.Profile.status.pushNotificationsText':
    'Получать push-уведомления на всех мобильных устройствах, где вы вошли в приложение.',
  'tovima.containers.Profile.status.shareAnalytics': 'Делиться аналитикой с Mendu',
  'tovima.containers.Profile.status.shareAnalyticsText1':
    'Мы собираем некоторые данные о вашей активности, чтобы сделать приложение удобнее.',
  'tovima.containers.Profile.status.shareAnalyticsText2':
    'Если отключить эту настройку, вы не сможете писать в чат поддержки: обращаться придется по эл. почте.',
  'tovima.containers.Profile.status.newPassword': 'Новый пароль',
  'tovima.containers.Profile.status.confirmPassword': 'Повторите новый пароль',
  'tovima.containers.Profile.status.security': 'Надежность',
  'tovima.containers.Profile.status.passwordNotMatch': 'Пароли не совпадают.',
  'tovima.containers.Profile.status.updatePassword': 'Сменить пароль',
  'tovima.containers.Profile.status.passwordUpdateSuccess': 'Пароль изменен!',
  'tovima.containers.Profile.status.passwordUpdateError': 'Не удалось сменить пароль.',
  'tovima.containers.Profile.status.weak': 'низкая',
  'tovima.containers.Profile.status.shabby': 'неплохая',
  'tovima.containers.Profile.status.strong': 'высокая',
  'tovima.containers.Profile.status.excellent': 'отличная!',

  'tovima.containers.QuickActionViewScreenAfterTab.complete': 'Этап завершен',
  'tovima.containers.QuickActionViewScreenAfterTab.inProgress': 'В ходе выполнения',
  'tovima.containers.QuickActionViewScreenAfterTab.actionTaken': 'Что вы сделали?',
  'tovima.containers.QuickActionViewScreenAfterTab.otherPlaces': 'Где еще такое может случиться?',
  'tovima.containers.QuickActionViewScreenAfterTab.whoSolved': 'Кто это решил?',
  'tovima.containers.QuickActionViewScreenAfterTab.save': 'Сохранить',
  'tovima.containers.QuickActionViewScreenAfterTab.solutionPlaceholder':
    'Напишите, как вы решили проблему',
  'tovima.containers.QuickActionViewScreenAfterTab.completeQuickAction':
    'Завершить быстрое действие',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsTitle': 'Не все заполнено.',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessage':
    'Чтобы начать этот этап, заполните недостающее на этапе «До».',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessageAction': 'Заполнить',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalTitle': 'Ура!',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalMessage':
    'Вы успешно завершили это улучшение. Хотите указать, какой эффект оно дало?',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalAction': 'К итогам',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalClose': 'Закрыть',

  'tovima.containers.QuickActionViewScreenBeforeTab.complete': 'Этап завершен',
  'tovima.containers.QuickActionViewScreenBeforeTab.inProgress': 'В ходе выполнения',
  'tovima.containers.QuickActionViewScreenBeforeTab.situation': 'В чем проблема?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationEditTitle': 'В чем проблема?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationPlaceholder': 'Опишите проблему',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationMainAction': 'Сохранить',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypes': 'Какого типа проблема?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesTitle': 'Тип ситуации',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesMainAction': 'Сохранить',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsTitle': 'Какая польза для компании?',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsEditCategoriesPropertyTitle': 'Польза',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsMainAction': 'Сохранить',

  'tovima.containers.QuickActionViewScreenReviewTab.optionalStage': 'Необязательные поля',
  'tovima.containers.QuickActionViewScreenReviewTab.stageComplete': 'Итоги заполнены',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionTitle':
    'Насколько снизились затраты?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReduction': 'Снижение затрат',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionLabel':
    'Насколько примерно снизились затраты?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionAccordionTitle':
    'Снижение затрат в месяц',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionSuffix': '{currency} / мес.',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionDescription':
    '{amount} {currency} / мес.',
  'tovima.containers.QuickActionViewScreenReviewTab.investment': 'Вложения',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentTitle': 'Сколько вложено средств?',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentAccordionTitle': 'Вложения',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentLabel': 'Сколько вложено средств?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionTitle': 'Экономия времени',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionLabel':
    'Сколько времени вы сэкономили?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedTitle': 'Затраты времени',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedLabel':
    'Сколько времени вы потратили?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactTitle': 'Как вы оценили эффект?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyTitle': 'Эффект',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyPlaceholder':
    'Опишите, как вы подсчитали последствия проблемы и какой ущерб удалось предотвратить.',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsTitle': 'Какая польза для компании?',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsEditCategoriesPropertyTitle': 'Польза',

  'tovima.containers.QuickActionViewScreen.teskSettings': 'Сведения',
  'tovima.containers.QuickActionViewScreen.comments': 'Комментарии',
  'tovima.containers.QuickActionViewScreen.share': 'Поделиться',
  'tovima.containers.QuickActionViewScreen.addToChallenge': 'Добавить в вызов',
  'tovima.containers.QuickActionViewScreen.validate': 'Подтвердить',
  'tovima.containers.QuickActionViewScreen.delete': 'Удалить',
  'tovima.containers.QuickActionViewScreen.cancel': 'Отмена',
  'tovima.containers.QuickActionViewScreen.before': 'До',
  'tovima.containers.QuickActionViewScreen.after': 'После',
  'tovima.containers.QuickActionViewScreen.review': 'Итоги',
  'tovima.containers.QuickActionViewScreen.points':
    '{points, plural, one {# балл} few {# балла} many {# баллов} other {# балла}}',
  'tovima.containers.QuickActionViewScreen.teskType': 'Быстрое действие',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationTitle': 'Удалить быстрое действие?',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationMessage':
    'Вы действительно хотите удалить это быстрое действие?',
  'tovima.containers.QuickActionViewScreen.unsyncContentAlert':
    'Часть данных еще не отправлена. Мы отправим их, когда появится интернет.',
  'tovima.containers.QuickActionViewScreen.understoodUnsyncContentAlert': 'Понятно',
  'tovima.containers.QuickActionViewScreen.cretedByFindingTitle': 'Отлично!',
  'tovima.containers.QuickActionViewScreen.createdByFindingDescription':
    'Из вашей находки создано быстрое действие.\n\nОткройте его и при желании добавьте подробности.',
  'tovima.containers.QuickActionViewScreen.understoodCreatedByFinding': 'Понятно',
  'tovima.containers.QuickActionViewScreen.notFoundTeskTitle': 'Здесь нет улучшений',
  'tovima.containers.QuickActionViewScreen.notFoundTeskMessage':
    'Улучшение, которое вы ищете, удалено.',
  'tovima.containers.QuickActionViewScreen.translatingTesk': 'Быстрое действие переводится...',
  'tovima.containers.QuickActionViewScreen.loadingTesk': 'Быстрое действие загружается...',
  'tovima.containers.QuickActionViewScreen.deletingTesk': 'Быстрое действие удаляется...',
  'tovima.containers.QuickActionViewScreen.editSuggestedTagsTitle': 'Где еще?',

  'tovima.containers.AccountLocationScreen.headerTitle': 'Ваше местоположение',

  'tovima.containers.ResgisterScreen.header': 'Новая учетная запись',
  'tovima.containers.ResgisterScreen.emailLabel': 'Эл. почта',
  'tovima.containers.ResgisterScreen.firstNameLabel': 'Имя',
  'tovima.containers.ResgisterScreen.lastNameLabel': 'Фамилия',
  'tovima.containers.ResgisterScreen.passwordLabel': 'Пароль',
  'tovima.containers.ResgisterScreen.confirmPasswordLabel': 'Повторите пароль',
  'tovima.containers.ResgisterScreen.loginButton': 'Создать учетную запись',
  'tovima.containers.ResgisterScreen.fieldIsRequired': 'Обязательное поле',
  'tovima.containers.ResgisterScreen.emailIsInvalid': 'Неверный адрес эл. почты.',
  'tovima.containers.ResgisterScreen.passwordTooShort': 'Слишком короткий пароль.',
  'tovima.containers.ResgisterScreen.passwordDoNotMatch': 'Пароли не совпадают.',
  'tovima.containers.ResgisterScreen.loadingLabel': 'Загрузка...',
  'tovima.containers.ResgisterScreen.sendEmailNotifications':
    'Присылать мне письма с уведомлениями',
  'tovima.containers.ResgisterScreen.sendWeeklyReport': 'Присылать мне отчет за неделю',
  'tovima.containers.ResgisterScreen.termsOfServiceIntro': 'Я принимаю',
  'tovima.containers.ResgisterScreen.termsOfServiceCTA': 'условия использования',
  'tovima.containers.ResgisterScreen.invalidCharacterError':
    "Чтобы продолжить, удалите символ '{invalidCharacter}'",

  'tovima.containers.RoutineDefinitionScreen.findingsEmptyStateMessage':
    'В этом обходе нет находок.',
  'tovima.containers.RoutineDefinitionScreen.executionsEmptyStateMessage':
    'Этот обход еще не проводился.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineTitle': 'Обход отключен.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineMessage':
    'Включить его можно в веб-приложении.',
  'tovima.containers.RoutineDefinitionScreen.checklistTitle': 'Чек-лист',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineTitle': 'Обхода нет',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineMessage':
    'Обход, который вы ищете, удален.',

  'tovima.containers.Checklist.sliderValueLabel': 'Выбранное значение: {value}',
  'tovima.containers.Checklist.noneValueLabel': 'нет',
  'tovima.containers.Checklist.completeRoutineButton': 'Завершить обход',
  'tovima.containers.Checklist.editResponsesButton': 'Изменить ответы',
  'tovima.containers.Checklist.saveResponsesButton': 'Сохранить ответы',
  'tovima.containers.Checklist.findingAddedMessage': 'Находка создана',

  'tovima.containers.Profile.ControlScreen.emptyStateTitle': 'Находок пока нет',
  'tovima.containers.Profile.ControlScreen.emptyStateMessage':
    'Здесь пока нет находок.\nОпишите свою в поле ниже.',
  'tovima.containers.Profile.ControlScreen.inputPlaceholder': 'Что вы заметили?',
  'tovima.containers.Profile.ControlScreen.invalidCharacterError':
    "Чтобы продолжить, удалите символ '{invalidCharacter}'",
  'tovima.containers.Profile.ControlScreen.checklistTabTitle': 'Чек-лист',
  'tovima.containers.Profile.ControlScreen.findingsTabTitle': 'Находки',
  'tovima.containers.Profile.ControlScreen.aboutTabTitle': 'Сведения',
  'tovima.containers.Profile.ControlScreen.executorLabel': 'Кто проводит',
  'tovima.containers.Profile.ControlScreen.finishRoutineButton': 'Завершить обход',
  'tovima.containers.Profile.ControlScreen.completeModalTitle': 'Отличная работа',
  'tovima.containers.Profile.ControlScreen.completeModalMessage': 'Вы завершили обход',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineTitle': 'Обхода нет',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineMessage':
    'Обход, который вы ищете, удален.',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationTitle': 'Удалить обход?',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationMessage':
    'Обход и его находки будут удалены навсегда. Отменить это нельзя.',

  'tovima.RoutineExecutionStart.startTitle': 'Начать обход',
  'tovima.RoutineExecutionStart.editTitle': 'Изменить обход',
  'tovima.RoutineExecutionStart.nameLabel': 'Название обхода',
  'tovima.RoutineExecutionStart.teamSelectTitle': 'Команда',
  'tovima.RoutineExecutionStart.tagsSelectTitle': 'Ключевые слова',
  'tovima.RoutineExecutionStart.teamsEmptyStateTitle': 'Команд нет',
  'tovima.RoutineExecutionStart.teamsEmptyStateMessage':
    'Пока нет команд, которые можно выбрать. Управлять командами можно в веб-приложении.',
  'tovima.RoutineExecutionStart.teamsEmptySearchTitle': 'Ничего не найдено',
  'tovima.RoutineExecutionStart.teamsEmptySearchMessage': 'Попробуйте другие слова.',

  'tovima.containers.RoutineDefinitionListScreen.emptyStateTitle': 'Обходов нет',
  'tovima.containers.RoutineDefinitionListScreen.emptyStateMessage':
    'Вам пока не назначено ни одного обхода.',

  'tovima.containers.RoutineListScreen.emptyStateTitle': 'Обходов пока нет',
  'tovima.containers.RoutineListScreen.emptyStateMessage':
    'Здесь пока нет обходов. Создайте новый кнопкой ниже.',

  'tovima.containers.RoutinesScreen.title': 'Обходы',
  'tovima.containers.RoutinesScreen.routinesAssignedTabTitle': 'Назначены вам',
  'tovima.containers.RoutinesScreen.routinesInProgressTabTitle': 'Текущие',

  'tovima.containers.PasswordInput.showPassword': 'Показать пароль',
  'tovima.containers.PasswordInput.hidePassword': 'Скрыть пароль',

  'tovima.containers.SimilarTesks.status.similarTesks': 'Похожие улучшения',
  'tovima.containers.SimilarTesks.teskType': 'Идея улучшения',
  'tovima.containers.SimilarTesks.alertMessage':
    'Уже есть {totalSimilarTesks, plural, one{# похожее улучшение} few{# похожих улучшения} many{# похожих улучшений} other{# похожего улучшения}}.',
  'tovima.containers.SimilarTesks.closeButton': 'Закрыть',
  'tovima.containers.SimilarTesks.status.notImplemented': 'Не внедрено',
  'tovima.containers.SimilarTesks.status.failed': 'Урок извлечен',
  'tovima.containers.SimilarTesks.status.learned': 'Урок извлечен',
  'tovima.containers.SimilarTesks.status.implemented': 'Завершено',
  'tovima.containers.SimilarTesks.status.completed': 'Завершено',
  'tovima.containers.SimilarTesks.status.inProgress': 'В ходе выполнения',
  'tovima.containers.SimilarTesks.status.validated': 'Подтверждено',

  'tovima.components.AppUpgradeAlert.title': 'Обновите приложение',
  'tovima.components.AppUpgradeAlert.message':
    'Мы поработали над тем, чтобы приложение стало еще удобнее.',
  'tovima.components.AppUpgradeAlert.button': 'Обновить сейчас',
  'tovima.containers.OutdatedApp.message':
    'Ваша работа на этом устройстве сохранена более новой версией приложения. Она в безопасности и появится снова после обновления.',

  'tovima.containers.OpenElsewhere.title': 'Уже открыто в другой вкладке',
  'tovima.containers.OpenElsewhere.message':
    'Приложение работает только в одной вкладке, чтобы ничего из вашей работы не потерялось. Закройте другую вкладку, и оно само откроется здесь.',

  'tovima.containers.StartupHandler.status.crashTitle': 'Произошла непредвиденная ошибка',
  'tovima.containers.StartupHandler.status.crashMessage':
    'Чтобы продолжить, перезапустите приложение.',
  'tovima.containers.StartupHandler.status.restartButton': 'Перезапустить',
  'tovima.containers.StartupHandler.status.otaUpdateTitle': 'Есть обновление',
  'tovima.containers.StartupHandler.status.otaOptionalUpdateMessage':
    'Вышло обновление. Установить его? Приложение перезапустится.',
  'tovima.containers.StartupHandler.status.otaOptionalInstallButtonLabel': 'Установить',
  'tovima.containers.StartupHandler.status.otaOptionalIgnoreButtonLabel': 'Напомнить позже',
  'tovima.containers.StartupHandler.status.otaMandatoryUpdateMessage':
    'Вышло обязательное обновление. Приложение установит его и перезапустится.',
  'tovima.containers.StartupHandler.status.otaMandatoryContinueButtonLabel': 'Продолжить',

  'tovima.containers.ImprovementIdeaCard.score':
    '{score, plural, one {# балл} few {# балла} many {# баллов} other {# балла}}',

  'tovima.containers.QuickActionCard.teskType': 'Быстрое действие',
  'tovima.containers.QuickActionCard.inProgressStatus': 'В ходе выполнения',
  'tovima.containers.QuickActionCard.completedStatus': 'Завершено',
  'tovima.containers.QuickActionCard.validatedStatus': 'Подтверждено',
  'tovima.containers.QuickActionCard.score':
    '{score, plural, one {# балл} few {# балла} many {# баллов} other {# балла}}',

  'tovima.containers.CreateMenu.create_new': 'Создать',
  'tovima.containers.CreateMenu.createQuickAction': 'Быстрое действие',
  'tovima.containers.CreateMenu.createImprovementIdea': 'Идея улучшения',
  'tovima.containers.CreateMenu.createChallenge': 'Вызов',
  'tovima.containers.CreateMenu.createRoutine': 'Обход',

  'tovima.containers.UserMenu.actionSheetContentValidations': 'Подтверждения',
  'tovima.containers.UserMenu.routinesOption': 'Обходы',
  'tovima.containers.UserMenu.findingsToAddressOption': 'Находки',
  'tovima.containers.UserMenu.actionSheetContentTeams': 'Мои команды',
  'tovima.containers.UserMenu.actionSheetContentSettings': 'Настройки',
  'tovima.containers.UserMenu.actionSheetContentHelp': 'Помощь',
  'tovima.containers.UserMenu.logout': 'Выйти',
  'tovima.containers.UserMenu.loggingOut': 'Выход...',
  'tovima.containers.UserMenu.logoutConfirmationTitle': 'Выйти?',
  'tovima.containers.UserMenu.logoutConfirmationMessage':
    'Не все данные синхронизированы. Если выйти сейчас, несинхронизированные данные пропадут.',
  'tovima.containers.UserMenu.cancel': 'Отмена',

  'tovima.containers.TagsScreen.area': 'Участок',
  'tovima.containers.TagsScreen.mainAction': 'Сохранить',
  'tovima.containers.TagsScreen.applyButton': 'Применить',
  'tovima.containers.TagsScreen.other': 'Другое',
  'tovima.containers.TagsScreen.sites': 'Площадки',
  'tovima.containers.TagsScreen.product': 'Продукт',
  'tovima.containers.TagsScreen.title': 'Ключевые слова',

  'tovima.containers.TeamDetailsScreen.editMembers': 'Изменить',
  'tovima.containers.TeamDetailsScreen.addMembers': 'Добавить',
  'tovima.containers.TeamDetailsScreen.teamLeader': 'Руководитель',
  'tovima.containers.TeamDetailsScreen.teamMembers': 'Участники команды',
  'tovima.containers.TeamDetailsScreen.editTeamMembers': 'Состав команды',
  'tovima.containers.TeamDetailsScreen.teamNotFoundTitle': 'Команда не найдена.',
  'tovima.containers.TeamDetailsScreen.teamNotFoundMessage':
    'Команда, которую вы ищете, удалена, ее данные недоступны.',
  'tovima.containers.TeamDetailsScreen.team': 'Команда',
  'tovima.containers.TeamDetailsScreen.addTeam': 'Добавить участников',
  'tovima.containers.TeamDetailsScreen.save': 'Сохранить',
  'tovima.containers.TeamDetailsScreen.savingTeam': 'Команда сохраняется...',

  'tovima.containers.TeamsListScreen.title': 'Мои команды',
  'tovima.containers.TeamsListScreen.emptyStateTitle': 'Здесь пока пусто',
  'tovima.containers.TeamsListScreen.emptyStateMessage': 'Команд пока нет.',

  'tovima.containers.TeskSettings.challenge': 'Вызов',
  'tovima.containers.TeskSettings.location': 'Местоположение',
  'tovima.containers.TeskSettings.name': 'Название',
  'tovima.containers.TeskSettings.saveAction': 'Сохранить',
  'tovima.containers.TeskSettings.tags': 'Ключевые слова',
  'tovima.containers.TeskSettings.title': 'Сведения',
  'tovima.containers.TeskSettings.challengeStarts': 'Начнется {formattedDate}',
  'tovima.containers.TeskSettings.challengeEnds': 'Завершится {formattedDate}',
  'tovima.containers.TeskSettings.challengeClosed': 'Завершен {formattedDate}',
  'tovima.containers.TeskSettings.priority': 'Приоритет',
  'tovima.containers.TeskSettings.priorityLabel': 'Приоритет',
  'tovima.containers.TeskSettings.low': 'Низкий',
  'tovima.containers.TeskSettings.medium': 'Средний',
  'tovima.containers.TeskSettings.high': 'Высокий',
  'tovima.containers.TeskSettings.noPriority': 'Без приоритета',
  'tovima.containers.TeskSettings.createdOn': 'Создано',
  'tovima.containers.TeskSettings.completedOn': 'Завершено',
  'tovima.containers.TeskSettings.validatedBy': 'Кто подтвердил',
  'tovima.containers.TeskSettings.financiallyValidatedBy': 'Кто подтвердил эффект',

  'tovima.containers.TeskSettingsChallenges.mainAction': 'Сохранить',
  'tovima.containers.TeskSettingsChallenges.challengeEnds': 'Завершится {formattedDate}',
  'tovima.containers.TeskSettingsChallenges.title': 'Вызовы',
  'tovima.containers.TeskSettingsChallenges.noChallenge': 'Здесь нет вызовов.',

  'tovima.containers.ValidateTeskScreen.points':
    '{points, plural, one {# балл} few {# балла} many {# баллов} other {# балла}}',
  'tovima.containers.ValidateTeskScreen.viewTesk': 'Открыть улучшение',
  'tovima.containers.ValidateTeskScreen.markNotImplemented': 'Отметить «Не внедрено»',
  'tovima.containers.ValidateTeskScreen.summary': 'Коротко',
  'tovima.containers.ValidateTeskScreen.problem': 'Проблема',
  'tovima.containers.ValidateTeskScreen.solution': 'Решение',
  'tovima.containers.ValidateTeskScreen.category': 'Категория',
  'tovima.containers.ValidateTeskScreen.validate': 'Подтвердить',
  'tovima.containers.ValidateTeskScreen.highlight': 'Выделить',
  'tovima.containers.ValidateTeskScreen.impacts': 'Эффект',
  'tovima.containers.ValidateTeskScreen.save': 'Сохранить',
  'tovima.containers.ValidateTeskScreen.costReduction': 'Снижение затрат в месяц',
  'tovima.containers.ValidateTeskScreen.monthlyRevenue': 'Выручка в месяц',
  'tovima.containers.ValidateTeskScreen.investment': 'Вложения',
  'tovima.containers.ValidateTeskScreen.validatedBy': 'Подтверждено: {name}',
  'tovima.containers.ValidateTeskScreen.benefits': 'Как вы оценили пользу?',
  'tovima.containers.ValidateTeskScreen.benefits_title': 'Оценка пользы',
  'tovima.containers.ValidateTeskScreen.notImplementedQuestion':
    'Почему это улучшение не внедрено?',
  'tovima.containers.ValidateTeskScreen.finantialValidaitonNotAvailable':
    'Подтвердить эффект можно после того, как куратор подтвердит внедрение.',
  'tovima.containers.ValidateTeskScreen.missingCoachPermissions':
    'Чтобы подтвердить или выделить это улучшение, сначала назначьте ему куратора.',
  'tovima.containers.ValidateTeskScreen.timeReduction': 'Экономия времени',
  'tovima.containers.ValidateTeskScreen.timeReductionLabel': 'Сколько времени сэкономлено?',
  'tovima.containers.ValidateTeskScreen.timeInvested': 'Затраты времени',
  'tovima.containers.ValidateTeskScreen.timeInvestedLabel': 'Сколько времени потрачено?',

  'tovima.containers.UploadMediaScreen.title': 'Добавить фото',
  'tovima.containers.UploadMediaScreen.description':
    'На каждый этап можно добавить только одно фото',

  'tovima.containers.TesksValidationScreen.title': 'Подтверждения',
  'tovima.containers.TesksValidationScreen.validated': 'Подтверждено',
  'tovima.containers.TesksValidationScreen.completed': 'Завершено',
  'tovima.containers.TesksValidationScreen.viewTesk': 'Открыть',
  'tovima.containers.TesksValidationScreen.validate': 'Подтвердить',
  'tovima.containers.TesksValidationScreen.emptyStateTitle': 'Улучшений нет',
  'tovima.containers.TesksValidationScreen.emptyStateMessage':
    'Нет улучшений, которые подходят под фильтры.',
  'tovima.containers.TesksValidationScreen.implemented': 'Внедрено',
  'tovima.containers.TesksValidationScreen.filtersTitle': 'Фильтры',
  'tovima.containers.TesksValidationScreen.apply': 'Применить',
  'tovima.containers.TesksValidationScreen.teskType': 'Тип улучшения',
  'tovima.containers.TesksValidationScreen.improvementIdea': 'Идея улучшения',
  'tovima.containers.TesksValidationScreen.quickAction': 'Быстрое действие',
  'tovima.containers.TesksValidationScreen.all': 'Все',
  'tovima.containers.TesksValidationScreen.area': 'Участок',
  'tovima.containers.TesksValidationScreen.validation': 'Подтверждение',
  'tovima.containers.TesksValidationScreen.pendingImplementationValidation':
    'Внедрение не подтверждено',
  'tovima.containers.TesksValidationScreen.implementationValidated': 'Внедрение подтверждено',
  'tovima.containers.TesksValidationScreen.pendingFinancialValidation': 'Эффект не подтвержден',
  'tovima.containers.TesksValidationScreen.financiallyValidated': 'Эффект подтвержден',

  'tovima.containers.WelcomeScreen.login': 'Войти',
  'tovima.containers.WelcomeScreen.learnMore': 'Подробнее',
  'tovima.containers.WelcomeScreen.helpButtonMessage': 'Нужна помощь?',
  'tovima.containers.WelcomeScreen.slide1.Title': 'Добро пожаловать в Mendu',
  'tovima.containers.WelcomeScreen.slide1.Message':
    'Мы верим: хорошие идеи есть у каждого. Мы помогаем людям на рабочих местах раскрыть весь их творческий потенциал.',
  'tovima.containers.WelcomeScreen.slide2.Title': 'Раскройте потенциал',
  'tovima.containers.WelcomeScreen.slide2.Message':
    'Судьба компании решается там, где делается работа. Mendu раскрывает силу людей, которые ее делают.',
  'tovima.containers.WelcomeScreen.slide3.Title': 'Простые дела каждый день',
  'tovima.containers.WelcomeScreen.slide3.Message':
    'С удобным приложением Mendu сотрудники придумывают, проверяют и внедряют идеи, от которых компания работает лучше.',

  'tovima.actions.addressFinding.addressFindingError':
    'Не удалось отработать находку. Попробуйте еще раз.\n\nПодробности: {details}',
  'tovima.actions.addressFinding.fasterTitle': 'Вас опередили',
  'tovima.actions.addressFinding.fasterMessage': 'Этой находкой уже занимаются.',
  'tovima.actions.addressFinding.unfinishedMessage':
    'То, что вы сделали из этой находки, сохранено, но еще не завершено.',
  'tovima.actions.addressFinding.ownTeskMessage':
    'Этой находкой уже занимаются. То, что вы из нее сделали, остается вашим отдельным улучшением.',

  'tovima.navigation.TabBar.home': 'Главная',
  'tovima.navigation.TabBar.explorer': 'Обзор',
  'tovima.navigation.TabBar.create': 'Создать',
  'tovima.navigation.TabBar.notifications': 'Уведомления',
  'tovima.navigation.TabBar.menu': 'Меню',

  'tovima.sagas.fetchSingleQuickAction.teskDeletedTitle': 'Улучшение удалено',
  'tovima.sagas.fetchSingleQuickAction.teskDeletedMessage':
    'Похоже, кто-то из вашей организации удалил это быстрое действие.',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedTitle': 'Улучшение удалено',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedMessage':
    'Похоже, кто-то из вашей организации удалил эту идею улучшения.',

  'tovima.sagas.queue.timeoutError':
    'Отправка изменений заняла слишком много времени. Попробуйте еще раз.',

  'tovima.sagas.updateAccount.errorTitle': 'Ошибка',
  'tovima.sagas.updateAccount.genericError': 'Что-то пошло не так. Попробуйте еще раз.',
  'tovima.sagas.updateProfileImage.errorTitle': 'Ошибка',
  'tovima.sagas.updateProfileImage.imageUploadError': 'Не удалось отправить фото.',

  'tovima.sagas.fetchSingleChallenge.challengeDeletedTitle': 'Вызов удален',
  'tovima.sagas.fetchSingleChallenge.challengeDeletedMessage':
    'Похоже, кто-то из вашей организации удалил этот вызов.',
  'tovima.queue.routineDeletedTitle': 'Обход удален',
  'tovima.queue.routineDeletedMessage': 'Похоже, кто-то из вашей организации удалил этот обход.',
  'tovima.queue.unsentFindings': 'Эти находки не удалось отправить:\n\n{findings}',
  'tovima.queue.findingDeletedTitle': 'Находка удалена',
  'tovima.queue.findingDeletedMessage': 'Похоже, кто-то из вашей организации удалил эту находку.',

  'tovima.containers.TeskCommentsScreen.title': 'Комментарии',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundTitle': 'Здесь пока пусто...',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundText':
    'Комментариев пока нет. Напишите свой в поле ниже.',
  'tovima.containers.TeskCommentsScreen.offlineTitle': 'Комментарии появятся, когда будет связь.',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsTitle': 'Ошибка',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsMessage':
    'Не удалось загрузить комментарии. Попробуйте еще раз.',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentTitle': 'Ошибка',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentMessage':
    'Не удалось добавить комментарий. Попробуйте еще раз.',
  'tovima.containers.TeskCommentsScreen.delete': 'Удалить',
  'tovima.containers.TeskCommentsScreen.cancel': 'Отмена',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationTitle': 'Удалить комментарий?',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationMessage':
    'Вы действительно хотите удалить этот комментарий? Отменить это нельзя.',

  'tovima.modules.AppState.errorTitle': 'Ошибка',
  'tovima.modules.AppState.fetchErrorMessage':
    'Не удалось загрузить улучшение. Попробуйте еще раз.',
  'tovima.modules.AppState.updateErrorMessage':
    'Не удалось обновить улучшение. Попробуйте еще раз.',
  'tovima.modules.AppState.deleteErrorMessage': 'Не удалось удалить улучшение. Попробуйте еще раз.',
  'tovima.modules.AppState.deleteChallengeErrorMessage':
    'Не удалось удалить вызов. Попробуйте еще раз.\n\nПодробности: {details}',
  'tovima.modules.AppState.deleteChallengeContainTesks':
    'Нельзя удалить вызов, в котором уже есть улучшения.',
  'tovima.modules.AppState.categoriesError': 'Не удалось загрузить категории. Попробуйте еще раз.',
  'tovima.modules.AppState.createChallengeError': 'Не удалось создать вызов',
  'tovima.modules.AppState.deleteCommentErrorMessage':
    'Не удалось удалить комментарий. Попробуйте еще раз.\n\nПодробности: {details}',
  'tovima.modules.AppState.updateTeamMembersErrorMessage':
    'Не удалось обновить команду. Попробуйте еще раз.\n\nПодробности: {details}',

  'tovima.sagas.session.alertTitle': 'Внимание',
  'tovima.sagas.session.expiredSession':
    'Время сеанса истекло. Войдите снова, иначе улучшения, созданные без интернета, пропадут.',

  'tovima.sagas.register.errorTitle': 'Ошибка',
  'tovima.sagas.register.genericError': 'Что-то пошло не так. Попробуйте еще раз.',

  'tovima.containers.ShareTeskScreen.title': 'Поделиться',
  'tovima.containers.ShareTeskScreen.searchInputPlaceholder': 'Имя или эл. почта',
  'tovima.containers.ShareTeskScreen.send': 'Отправить',
  'tovima.containers.ShareTeskScreen.errorTitle': 'Ошибка',
  'tovima.containers.ShareTeskScreen.errorMessage':
    'Не удалось поделиться улучшением. Попробуйте еще раз.',
  'tovima.containers.ShareTeskScreen.commentsInputPlaceholder': 'Добавьте комментарий',
  'tovima.containers.ShareTeskScreen.invalidCharacterError':
    "Чтобы продолжить, удалите символ '{invalidCharacter}'",

  'tovima.sagas.checkAccountStatus.errorTitle': 'Ошибка',
  'tovima.sagas.checkAccountStatus.notRegisteredUser':
    'Ваша эл. почта не зарегистрирована. Обратитесь к системному администратору.',
  'tovima.sagas.loginWithEmail.errorTitle': 'Ошибка',
  'tovima.sagas.loginWithEmail.invalidPasswordError': 'Неверный пароль или эл. почта.',
  'tovima.sagas.loginWithEmail.tooManyAttemptsError':
    'Слишком много попыток. Попробуйте снова через 10 минут.',
  'tovima.sagas.loginWithEmail.genericError': 'Что-то пошло не так. Попробуйте еще раз.',
  'tovima.sagas.loginWithGoogle.errorTitle': 'Ошибка',
  'tovima.sagas.loginWithGoogle.googlePlayServicesUnavailable':
    'Сервисы Google Play на этом устройстве недоступны.',
  'tovima.sagas.loginWithGoogle.googleSignInError': 'Вход через Google не завершен.',
  'tovima.sagas.loginWithSSOI.errorTitle': 'Ошибка',
  'tovima.sagas.loginWithSSOI.genericError': 'Что-то пошло не так. Попробуйте еще раз.',

  'tovima.sagas.loginWithAzure.errorTitle': 'Ошибка',
  'tovima.sagas.loginWithAzure.genericError':
    'Что-то пошло не так. Попробуйте еще раз.\n\nПодробности: {details}',

  'tovima.sagas.fetchTesksForValidations.errorTitle': 'Ошибка',
  'tovima.sagas.fetchTesksForValidations.errorMessage':
    'Не удалось загрузить улучшения для подтверждения. Попробуйте еще раз.',
  'tovima.sagas.setTeskValidation.changedTitle': 'Пока не подтверждено',
  'tovima.sagas.setTeskValidation.changedMessage':
    'Тем временем цифры изменились. Проверьте их еще раз, прежде чем подтверждать.',
  'tovima.sagas.setTeskValidation.errorTitle': 'Ошибка',
  'tovima.sagas.setTeskValidation.errorDescription':
    'Не удалось изменить подтверждение. Попробуйте еще раз.\n\nПодробности: {details}',
  'tovima.sagas.setTeskHighlight.errorTitle': 'Ошибка',
  'tovima.sagas.setTeskHighlight.errorDescription':
    'Не удалось изменить выделение этого улучшения.\n\nПодробности: {details}',

  'tovima.services.openSupport.title': 'Недоступно',
  'tovima.services.openSupport.message': 'Эта версия приложения не связана с поддержкой.',
  'tovima.services.openSupport.connecting': 'Подключение к поддержке...',
  'tovima.services.openSupport.unreachable':
    'Не удается связаться с поддержкой. Возможно, соединение слабое или что-то его блокирует. Попробуйте еще раз позже.',
  'tovima.utils.runIfOnline.unavailableTitle': 'Недоступно',
  'tovima.utils.runIfOnline.unavailableMessage':
    'В автономном режиме это действие недоступно.\nПодключите телефон к интернету и попробуйте еще раз.',
  'tovima.utils.runIfSynced.sendingChanges': 'Изменения отправляются...',
  'tovima.utils.runIfSynced.notSyncedTitle': 'Недоступно',
  'tovima.utils.runIfSynced.notSyncedMessage':
    'Сначала нужно отправить ваши данные.\n\nПодключите телефон к интернету и попробуйте еще раз.',
  'tovima.utils.runIfSynced.notSyncedOnlineMessage': 'Сначала нужно отправить ваши данные.',

  'tovima.services.leftSignInWindow.title': 'Вход прерван',
  'tovima.services.leftSignInWindow.message': 'Закройте это окно и войдите ещё раз.',
  'tovima.services.signInWindow.title': 'Вход',
  'tovima.services.signInWindow.message': 'Вход продолжится в новом окне.',
  'tovima.services.signInWindow.open': 'Продолжить',

  'tovima.sagas.network.alertTitle': 'Внимание',
  'tovima.sagas.network.expiredSession': 'Время сеанса истекло. Войдите снова.',
  'tovima.sagas.network.okButton': 'ОК',
  'tovima.sagas.network.unreachable': 'Сервер недоступен.',

  'tovima.state.persistence.noRoomTitle': 'Изменения не сохранены',
  'tovima.state.persistence.noRoomMessage':
    'Последние изменения не удалось сохранить на этом устройстве: вероятно, на нем закончилось место. Освободите место и до тех пор не закрывайте приложение.',
  'tovima.state.persistence.lossTitle': 'Не удалось прочитать сохраненные данные',
  'tovima.state.persistence.lossMessage':
    'Часть данных, сохраненных на этом устройстве, не открывается. Они отложены, а не удалены. Проверьте, на месте ли ваши последние изменения.',

  'tovima.categories.waste': 'Потери',
  'tovima.categories.quality': 'Качество',
  'tovima.categories.cost': 'Затраты',
  'tovima.categories.efficiency_or_time': 'Эффективность / время',
  'tovima.categories.work_environment': 'Рабочая среда',
  'tovima.categories.employee_engagement': 'Вовлеченность сотрудников',
  'tovima.categories.health_and_safety': 'Охрана труда и здоровья',
  'tovima.categories.sustainability': 'устойчивое развитие',
  'tovima.categories.customer_service': 'Обслуживание клиентов',
  'tovima.categories.revenue_and_sales': 'Выручка и продажи',
  'tovima.categories.new_product': 'Новый продукт',
  'tovima.categories.other': 'Другое',
  'tovima.categories.security': 'Безопасность',
  'tovima.categories.behavioral_based_safety': 'Поведенческая безопасность',
  'tovima.situationTypes.5s': '5S',
  'tovima.situationTypes.5s__sort': 'Лишние предметы (сортировка)',
  'tovima.situationTypes.5s__set_in_order': 'Вещи не на своем месте (соблюдение порядка)',
  'tovima.situationTypes.5s__scrub': 'Грязное место (содержание в чистоте)',
  'tovima.situationTypes.5s__standardize': 'Нет стандарта (стандартизация)',
  'tovima.situationTypes.5s__sustain': 'Стандарт нарушен (совершенствование)',
  'tovima.situationTypes.safety_hazard': 'Угроза безопасности',
  'tovima.situationTypes.safety_hazard__minor': 'Низкий риск (незначительный)',
  'tovima.situationTypes.safety_hazard__normal': 'Средний риск (обычный)',
  'tovima.situationTypes.safety_hazard__critical': 'Высокий риск (критический)',
  'tovima.situationTypes.safety_hazard__safety_preventive_action':
    'Предупредительная мера безопасности',
  'tovima.situationTypes.equipment_abnormality': 'Отклонение в работе оборудования',
  'tovima.situationTypes.equipment_abnormality__minor_flaw': 'Мелкая неисправность',
  'tovima.situationTypes.equipment_abnormality__unfulfilled_basic_condition':
    'Не выполнено базовое условие',
  'tovima.situationTypes.equipment_abnormality__inaccessible_place': 'Труднодоступное место',
  'tovima.situationTypes.equipment_abnormality__contamination_source': 'Источник загрязнения',
  'tovima.situationTypes.equipment_abnormality__quality_defect': 'Дефект качества',
  'tovima.situationTypes.equipment_abnormality__unnecessary_equipment': 'Лишнее оборудование',
  'tovima.situationTypes.equipment_abnormality__unsafe_place': 'Опасные условия или действия',
  'tovima.situationTypes.operations': 'Производство',
  'tovima.situationTypes.operations__lessons_learned': 'Извлеченные уроки',
  'tovima.situationTypes.operations__quality_near_miss': 'Предотвращенный брак',
  'tovima.situationTypes.quality_defects': 'Дефекты качества',
  'tovima.situationTypes.quality_defects__appearance': 'Внешний вид',
  'tovima.situationTypes.quality_defects__function': 'Не работает',
  'tovima.situationTypes.quality_defects__loose': 'Плохо закреплено',
  'tovima.situationTypes.quality_defects__missing': 'Не хватает детали',
  'tovima.situationTypes.quality_defects__mutilation': 'Повреждение',
  'tovima.situationTypes.quality_defects__noise': 'Шум',
  'tovima.situationTypes.quality_defects__wrong_option_seat': 'Не тот вариант сиденья',
  'tovima.situationTypes.quality_defects__wrong_part': 'Не та деталь',
  'tovima.routineDefinitionTypes.5s_audit': 'Аудит 5S',
  'tovima.routineDefinitionTypes.maintenance': 'Техобслуживание',
  'tovima.routineDefinitionTypes.gemba': 'Гемба',
  'tovima.routineDefinitionTypes.quality_control': 'Контроль качества',
  'tovima.routineDefinitionTypes.communication': 'Коммуникация',
  'tovima.routineDefinitionFrequencies.daily': 'Ежедневно',
  'tovima.routineDefinitionFrequencies.weekly': 'Еженедельно',
  'tovima.routineDefinitionFrequencies.monthly': 'Ежемесячно',

  'tovima.routineDefinitions.LegacyRoutine.name': 'Прежние обходы',
  'tovima.routineDefinitions.LegacyRoutine.description':
    'В этом разделе собраны все обходы и находки с марта по июнь 2021 года, когда обходы работали в альфа-версии.\n\nЕсли у вас есть вопросы, свяжитесь с нами.',

  'tovima.urls.termsOfService.termsOfServiceURL': '{website}/terms-of-service/',
  'tovima.urls.privacyPolicy.privacyPolicyURL': '{website}/privacy-policy',

  'tovima.shared.apply': 'Применить',
  'tovima.shared.assignees': 'Ответственные',
  'tovima.shared.cancel': 'Отмена',
  'tovima.shared.categories': 'Категории',
  'tovima.shared.close': 'Закрыть',
  'tovima.shared.description': 'Описание',
  'tovima.shared.delete': 'Удалить',
  'tovima.shared.edit': 'Изменить',
  'tovima.shared.error': 'Ошибка',
  'tovima.shared.evidence': 'Фото',
  'tovima.shared.location': 'Местоположение',
  'tovima.shared.next': 'Далее',
  'tovima.shared.notes': 'Заметки',
  'tovima.shared.save': 'Сохранить',
  'tovima.shared.search': 'Поиск',
  'tovima.shared.start': 'Начать',
  'tovima.shared.tags': 'Ключевые слова',
  'tovima.shared.team': 'Команда',
  'tovima.shared.translate': 'Перевести',
  'tovima.shared.translated': 'Показать оригинал',
  'tovima.sagas.translations.errorMessage': 'Не удалось перевести текст. Попробуйте еще раз.',
  'tovima.shared.translatingComment': 'Комментарий переводится',
  'tovima.shared.loadingComment': 'Комментарий загружается...',
  'tovima.shared.languages.en': 'английский',
  'tovima.shared.languages.es': 'испанский',
  'tovima.shared.languages.de': 'немецкий',
  'tovima.shared.languages.fr': 'французский',
  'tovima.shared.languages.it': 'итальянский',
  'tovima.shared.languages.ja': 'японский',
  'tovima.shared.languages.ko': 'корейский',
  'tovima.shared.languages.pt': 'португальский',
  'tovima.shared.languages.ru': 'русский',
  'tovima.shared.languages.tr': 'турецкий',
  'tovima.shared.languages.uk': 'украинский',
  'tovima.shared.languages.ar': 'арабский',
  'tovima.shared.languages.eu': 'баскский',
  'tovima.shared.languages.la': 'латинский',
  'tovima.shared.languages.af': 'африкаанс',
  'tovima.shared.languages.bg': 'болгарский',
  'tovima.shared.languages.ca': 'каталанский',
  'tovima.shared.languages.cs': 'чешский',
  'tovima.shared.languages.cy': 'валлийский',
  'tovima.shared.languages.da': 'датский',
  'tovima.shared.languages.el': 'греческий',
  'tovima.shared.languages.et': 'эстонский',
  'tovima.shared.languages.fa': 'персидский',
  'tovima.shared.languages.fi': 'финский',
  'tovima.shared.languages.he': 'иврит',
  'tovima.shared.languages.hr': 'хорватский',
  'tovima.shared.languages.hu': 'венгерский',
  'tovima.shared.languages.id': 'индонезийский',
  'tovima.shared.languages.is': 'исландский',
  'tovima.shared.languages.km': 'кхмерский',
  'tovima.shared.languages.lt': 'литовский',
  'tovima.shared.languages.lv': 'латышский',
  'tovima.shared.languages.mn': 'монгольский',
  'tovima.shared.languages.nb': 'норвежский',
  'tovima.shared.languages.nl': 'нидерландский',
  'tovima.shared.languages.nn': 'норвежский',
  'tovima.shared.languages.pl': 'польский',
  'tovima.shared.languages.ro': 'румынский',
  'tovima.shared.languages.sk': 'словацкий',
  'tovima.shared.languages.sl': 'словенский',
  'tovima.shared.languages.sr': 'сербский',
  'tovima.shared.languages.sv': 'шведский',
  'tovima.shared.languages.th': 'тайский',
  'tovima.shared.languages.vi': 'вьетнамский',
  'tovima.shared.languages.zh': 'китайский',
  'tovima.shared.teskTypes.quickAction': 'Быстрое действие',
  'tovima.shared.teskTypes.improvementIdea': 'Идея улучшения',
  'tovima.shared.routines.address': 'Отработать',
  'tovima.shared.routines.assignedToYou': 'Назначена вам',
  'tovima.shared.routines.findingDueDate': 'Срок: {formattedDate}',
  'tovima.shared.routines.findings': 'Находки',
  'tovima.shared.routines.executions': 'История',
  'tovima.shared.routines.noDueDate': 'Без срока',
  'tovima.shared.routines.notAssigned': 'Не назначена',
  'tovima.shared.routines.noFindings': 'Находок нет',
  'tovima.shared.routines.noExecutions': 'Еще не проводился',
  'tovima.shared.routines.totalCompletedFindings':
    'Отработано {totalCompletedFindings} из {totalFindings, plural, one {# находки} other {# находок}}',
  'tovima.shared.status.completed': 'Завершено',
  'tovima.shared.status.failed': 'Урок извлечен',
  'tovima.shared.status.implemented': 'Завершено',
  'tovima.shared.status.inProgress': 'В ходе выполнения',
  'tovima.shared.status.learned': 'Урок извлечен',
  'tovima.shared.status.notImplemented': 'Не внедрено',
  'tovima.shared.status.unknown': 'Статус неизвестен',
  'tovima.shared.status.validated': 'Подтверждено',
  'tovima.shared.timeUnits.weeks':
    '{value, select, null{недели} other{{value, plural, one{# неделя} few{# недели} many{# недель} other{# недели}}}}{isMonthly, select, true{ / мес.} false{}}',
  'tovima.shared.timeUnits.days':
    '{value, select, null{дни} other{{value, plural, one{# день} few{# дня} many{# дней} other{# дня}}}}{isMonthly, select, true{ / мес.} false{}}',
  'tovima.shared.timeUnits.hours':
    '{value, select, null{часы} other{{value, plural, one{# час} few{# часа} many{# часов} other{# часа}}}}{isMonthly, select, true{ / мес.} false{}}',
  'tovima.shared.timeUnits.minutes':
    '{value, select, null{минуты} other{{value, plural, one{# минута} few{# минуты} many{# минут} other{# минуты}}}}{isMonthly, select, true{ / мес.} false{}}',
});
