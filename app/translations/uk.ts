/*
 * Supplies the Ukrainian interface text as one flat table from dotted message id to string, passes
 * it through messageCatalog and exports the result as the module's default. The ids group the
 * strings by the screen, component, saga or shared area that they name, and the same wording is
 * repeated under several ids, so changing one entry leaves its twins as they were. Many strings
 * are plain text, while others carry ICU-style arguments in braces: simple values, plural choices
 * and select choices. Argument names and select keywords such as pdca or on are part of the
 * message syntax and stay untranslated; only the text around or inside them is Ukrainian.
 */
import { messageCatalog } from 'app/utils/messages';

export default messageCatalog({
  'tovima.components.Chip.remove': 'Прибрати: {value}',

  'tovima.components.CommentCoposer.invalidCharacterError':
    "Щоб продовжити, видаліть символ '{invalidCharacter}'",
  'tovima.components.CommentCoposer.addCommentTextInputPlaceholder':
    'Напишіть коментар. Щоб позначити колегу, введіть «@» і виберіть ім’я.',
  'tovima.components.CommentCoposer.missingAccountOption': 'Не знайшли колегу? Докладніше',
  'tovima.containers.ChallengeCommentsList.notAvailableOffline':
    'Без інтернету писати коментарі не можна.',

  'tovima.components.ComposerBar.send': 'Надіслати',

  'tovima.components.DatePicker.doneLabel': 'Готово',

  'tovima.components.DueDatePicker.clear': 'Прибрати термін',
  'tovima.components.DueDatePicker.dueDate': 'Термін',
  'tovima.components.DueDatePicker.expirationTime': 'Час',

  'tovima.components.EditTeskStepProperty.invalidCharacterError':
    "Щоб продовжити, видаліть символ '{invalidCharacter}'",
  'tovima.components.EditTeskStepProperty.matMatches': '+9',
  'tovima.components.EditTeskStepProperty.addImage': 'Додати фото',
  'tovima.components.EditTeskStepProperty.similarItems':
    '{totalMatches, plural, other {Схожих ідей: #}}',

  'tovima.components.FindingAddressAlert.quickActionMessage':
    'Коли ви позначите зауваження як усунене, ми створимо швидку дію, щоб зберегти нові знання.',
  'tovima.components.FindingAddressAlert.improvementIdeaMessage':
    'Щоб усунути зауваження, ми створимо ідею покращення й проведемо вас усіма її етапами.',

  'tovima.components.FindingItem.noDueDate': 'Без терміну',
  'tovima.components.FindingItem.findingDueDate': 'Термін: {formattedDate}',
  'tovima.components.FindingItem.notAssigned': 'Не призначено',
  'tovima.components.FindingItem.assignedToYou': 'Призначено вам',

  'tovima.components.Header.back': 'Назад',
  'tovima.components.Header.filters': 'Фільтри',
  'tovima.components.Header.options': 'Дії',
  'tovima.components.Header.refresh': 'Оновити',

  'tovima.containers.TezkViewScreen.owner': 'Власник',
  'tovima.containers.TezkViewScreen.coach': 'Наставник',
  'tovima.containers.TezkViewScreen.collaborator': 'Учасник',
  'tovima.containers.TezkViewScreen.addTeam': 'Додати команду',
  'tovima.components.ItemHeader.menu': 'Меню',

  'tovima.components.MediaStrip.add': 'Додати фото',
  'tovima.components.MediaStrip.photo': 'Фото {number}',

  'tovima.components.NotFoundComponent.title': 'Тут нічого немає',
  'tovima.components.NotFoundComponent.content': 'Те, що ви шукаєте, видалено',

  'tovima.components.PhotoEditor.done': 'Готово',
  'tovima.components.PhotoEditor.freeShape': 'Вільно',
  'tovima.components.PhotoEditor.mirror': 'Дзеркало',
  'tovima.components.PhotoEditor.reset': 'Скинути',
  'tovima.components.PhotoEditor.turn': 'Обернути',
  'tovima.components.PhotoEditor.draw': 'Малювати',
  'tovima.components.PhotoEditor.undo': 'Скасувати',
  'tovima.components.PhotoEditor.red': 'Червоний',
  'tovima.components.PhotoEditor.yellow': 'Жовтий',
  'tovima.components.PhotoEditor.blue': 'Синій',
  'tovima.components.PhotoEditor.white': 'Білий',
  'tovima.components.PhotoEditor.black': 'Чорний',

  'tovima.components.Picker.doneLabel': 'Готово',
  'tovima.components.Picker.placeholder': 'Виберіть варіант...',

  'tovima.components.RefreshButton.refresh': 'Оновити',

  'tovima.components.RoutineItem.creationDateLabel': 'Розпочато: {humanizedDate}',
  'tovima.components.RoutineItem.completionDateLabel': 'Завершено: {humanizedDate}',
  'tovima.components.RoutineItem.noTypeLabel': 'Без типу',

  'tovima.components.SearchBar.clear': 'Очистити пошук',
  'tovima.components.SearchBar.filters': 'Фільтри',

  'tovima.containers.SyncStatusBadge.errorTitle': 'Щось пішло не так',
  'tovima.containers.SyncStatusBadge.errorMessage':
    'Під час синхронізації сталася помилка.\n\nПодробиці: {details}',
  'tovima.containers.SyncStatusBadge.goesOnMessage': 'Застосунок сам продовжує спроби.',
  'tovima.containers.SyncStatusBadge.retryButton': 'Повторити',
  'tovima.containers.SyncStatusBadge.cancelButton': 'Скасувати',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationTitle': 'Збережено на пристрої',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationMessage':
    'Інтернету не було, тож дані збережено на вашому пристрої.\n\nЩойно з’явиться стабільний зв’язок, їх буде надіслано, і ви зможете поділитися ними з командою.',

  'tovima.containers.TeamListScreen.TeamListItem.members': '{number, plural, other {Учасників: #}}',
  'tovima.containers.TeamListScreen.TeamListItem.leader': 'Керівник',

  'tovima.components.TeskFeedCard.like': 'Подобається, {total}',
  'tovima.components.TeskFeedCard.comments': 'Коментарі, {total}',
  'tovima.components.TeskFeedCard.share': 'Поділитися, {total}',

  'tovima.components.NotLoaded.title': 'Не вдалося завантажити',
  'tovima.components.NotLoaded.offline': 'Підключіть телефон до інтернету й спробуйте ще раз.',
  'tovima.components.NotLoaded.retry': 'Повторити',
  'tovima.components.TeskOfflineState.title': 'Не вдалося завантажити покращення',
  'tovima.components.TeskOfflineState.message':
    'Зв’язок слабкий або його немає.\nСпробуйте ще раз пізніше.',

  'tovima.components.TranslatedContentIndicator.translatedTitle':
    'Перекладено. Мова оригіналу: {language}',

  'tovima.components.commentCard.translateComment': 'Перекласти коментар',
  'tovima.components.commentCard.seeOriginal': 'Показати оригінал ({lang})',
  'tovima.components.commentCard.replyButton': 'Відповісти',

  'tovima.hocs.withDiscardChangesConfirmation.discardChanges': 'Не зберігати',
  'tovima.hocs.withDiscardChangesConfirmation.discardMessage':
    'Останні зміни буде втрачено. Скасувати це не можна.',
  'tovima.hocs.withDiscardChangesConfirmation.saveChangesOptions': 'Зберегти й закрити',

  'tovima.hocs.withImagePicking.errorTitle': 'Не вдалося зробити фото',
  'tovima.hocs.withImagePicking.errorMessage': 'Спробуйте ще раз.',
  'tovima.hocs.withImagePicking.errorPickingImageTitle': 'Не вдалося вибрати фото з галереї',
  'tovima.hocs.withImagePicking.errorPickingImageMessage': 'Подробиці: {errorMessage}',
  'tovima.hocs.withImagePicking.deleteConfirmationTitle': 'Видалити фото?',
  'tovima.hocs.withImagePicking.deleteConfirmationMessage': 'Ви справді хочете видалити це фото?',
  'tovima.hocs.withImagePicking.deleteButton': 'Видалити',
  'tovima.hocs.withImagePicking.cancelButton': 'Скасувати',

  'tovima.hocs.withImagesManagement.errorTitle': 'Не вдалося зробити фото',
  'tovima.hocs.withImagesManagement.errorMessage': 'Спробуйте ще раз.',
  'tovima.hocs.withImagesManagement.errorPickingImageTitle': 'Не вдалося вибрати фото з галереї',
  'tovima.hocs.withImagesManagement.errorPickingImageMessage': 'Подробиці: {errorMessage}',
  'tovima.hocs.withImagesManagement.errorImageSizeMessage':
    'Вибране фото більше за {maxImageSize} МБ.\nВиберіть інше.',
  'tovima.hocs.withImagesManagement.deleteConfirmationTitle': 'Видалити фото?',
  'tovima.hocs.withImagesManagement.deleteConfirmationMessage':
    'Ви справді хочете видалити це фото?',
  'tovima.hocs.withImagesManagement.deleteButton': 'Видалити',
  'tovima.hocs.withImagesManagement.cancelButton': 'Скасувати',
  'tovima.hocs.withImagesManagement.takePhoto': 'Зробити фото',
  'tovima.hocs.withImagesManagement.selectFromGallery': 'Вибрати з галереї',

  'tovima.containers.AccountLocation.businessUnitLabel': 'Підрозділ',
  'tovima.containers.AccountLocation.countryLabel': 'Країна',
  'tovima.containers.AccountLocation.siteLabel': 'Майданчик',
  'tovima.containers.AccountLocation.continueButton': 'Продовжити',

  'tovima.containers.AccountSelector.noResults': 'Нікого не знайдено',
  'tovima.containers.AccountSelector.searchTermNoResult':
    'За запитом «{searchInputText}» нічого не знайдено.',
  'tovima.containers.AccountSelector.inactiveUsersMessage':
    'Серед вибраних є ті, хто ще не активував обліковий запис Mendu. Запросіть їх приєднатися.',
  'tovima.containers.AccountSelector.inactiveUsersTitle': 'Не активовано: ',
  'tovima.containers.AccountSelector.inactiveUsersActionClose': 'Закрити',
  'tovima.containers.AccountSelector.teamBannnerMessage':
    'Показано учасників команди «{teamName}». Щоб знайти когось іншого, скористайтеся пошуком вище.',

  'tovima.containers.AddTeskTeam.coach': 'Наставник',
  'tovima.containers.AddTeskTeam.collaborator': 'Учасники',
  'tovima.containers.AddTeskTeam.title': 'Команда',
  'tovima.containers.AddTeskTeam.mainAction': 'Зберегти',
  'tovima.containers.AddTeskTeam.searchInputPlaceholder': 'Ім’я або ел. пошта',
  'tovima.containers.AddTeskTeam.coachLoadBalance':
    'Супроводжує {currentLoad} {maxLoad, plural, =0 {tesks} one {of # tesk} other {of # tesks}}',
  'tovima.containers.AddTeskTeam.collaboratorLimitMessage': 'Можна додати не більше 5 учасників',
  'tovima.containers.AddTeskTeam.noResults': 'Нікого не знайдено',
  'tovima.containers.AddTeskTeam.searchTermNoResult':
    'За запитом «{searchTerm}» нічого не знайдено.',
  'tovima.containers.AddTeskTeam.inactiveUsersMessage':
    'Серед вибраних є ті, хто ще не активував обліковий запис Mendu. Запросіть їх приєднатися.',
  'tovima.containers.AddTeskTeam.inactiveUsersTitle': 'Не активовано: ',
  'tovima.containers.AddTeskTeam.inactiveUsersActionClose': 'Закрити',
  'tovima.containers.AddTeskTeam.showingTeamMembersMessage':
    'Спочатку в списку йдуть учасники ваших команд. Щоб додати когось іншого, знайдіть його за ім’ям.',
  'tovima.containers.AddTeskTeam.showingTeamMembersActionClose': 'Зрозуміло',

  'tovima.containers.Camera.errorTakingPhotoTitle': 'Не вдалося зробити фото',
  'tovima.containers.Camera.tryAgainMessage': 'Спробуйте ще раз.',
  'tovima.containers.Camera.errorPermissionTitle': 'Дозвольте застосунку знімати й зберігати фото',
  'tovima.containers.Camera.flash':
    'Спалах: {flashMode, select, on {увімкнено} off {вимкнено} other {авто}}',
  'tovima.containers.Camera.switchCamera': 'Змінити камеру',

  'tovima.containers.ChallengeFormScreen.createTitle': 'Новий виклик',
  'tovima.containers.ChallengeFormScreen.create': 'Створити',
  'tovima.containers.ChallengeFormScreen.editTitle': 'Змінити виклик',
  'tovima.containers.ChallengeFormScreen.edit': 'Зберегти',
  'tovima.containers.ChallengeFormScreen.save': 'Зберегти',
  'tovima.containers.ChallengeFormScreen.attributes': 'Розташування',
  'tovima.containers.ChallengeFormScreen.tags': 'Теги',
  'tovima.containers.ChallengeFormScreen.challengeName': 'Назва',
  'tovima.containers.ChallengeFormScreen.category': 'Категорія',
  'tovima.containers.ChallengeFormScreen.objective': 'Ціль',
  'tovima.containers.ChallengeFormScreen.kpi': 'KPI',
  'tovima.containers.ChallengeFormScreen.startDate': 'Дата початку',
  'tovima.containers.ChallengeFormScreen.finishDate': 'Дата завершення',
  'tovima.containers.ChallengeFormScreen.description': 'Опис',
  'tovima.containers.ChallengeFormScreen.addRewards': 'Додати нагороду',
  'tovima.containers.ChallengeFormScreen.rewards': 'Нагороди',
  'tovima.containers.ChallengeFormScreen.attributesCounter':
    '{attributeName}{attributesCount, plural, =1 {} other {, and {attributesCountMinusOne} more}}',
  'tovima.containers.ChallengeFormScreen.creatingChallenge': 'Виклик створюється',
  'tovima.containers.ChallengeFormScreen.updatingChallenge': 'Виклик оновлюється',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesText1':
    'Цілей поки немає. Додати їх можна у вебверсії, в налаштуваннях організації.',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesLabelText': 'Ціль',
  'tovima.containers.ChallengeFormScreen.invalidCharacterError':
    "Щоб продовжити, видаліть символ '{invalidCharacter}'",

  'tovima.containers.ChallengeSettingsLocation.applyButton': 'Застосувати',

  'tovima.containers.ChallengeSettingsTags.applyButton': 'Застосувати',

  'tovima.containers.ChallengeCommentsList.noCommentsFoundTitle':
    'До цього виклику немає коментарів',

  'tovima.containers.ChallengeInfo.status.active': 'Триває',
  'tovima.containers.ChallengeInfo.status.startsSoon': 'Скоро почнеться',
  'tovima.containers.ChallengeInfo.status.closed': 'Завершено',
  'tovima.containers.ChallengeInfo.startDate': 'Дата початку',
  'tovima.containers.ChallengeInfo.finishDate': 'Дата завершення',
  'tovima.containers.ChallengeInfo.description': 'Опис',
  'tovima.containers.ChallengeInfo.owner': 'Власник',
  'tovima.containers.ChallengeInfo.kpi': 'KPI',
  'tovima.containers.ChallengeInfo.category': 'Категорія',
  'tovima.containers.ChallengeInfo.objective': 'Ціль',
  'tovima.containers.ChallengeInfo.location': 'Розташування',
  'tovima.containers.ChallengeInfo.tags': 'Теги',
  'tovima.containers.ChallengeInfo.rewards': 'Нагороди',

  'tovima.containers.ChallengesTeskList.emptyStateTitle': 'У цьому виклику ще немає покращень',

  'tovima.containers.ChallengeViewScreen.edit': 'Змінити',
  'tovima.containers.ChallengeViewScreen.tesks': 'Покра\u00adщення',
  'tovima.containers.ChallengeViewScreen.comments': 'Коментарі',
  'tovima.containers.ChallengeViewScreen.info': 'Деталі',
  'tovima.containers.ChallengeViewScreen.delete': 'Видалити',
  'tovima.containers.ChallengeViewScreen.cancel': 'Скасувати',
  'tovima.containers.ChallengeViewScreen.addNewTesk': 'Додати покращення',
  'tovima.containers.ChallengeViewScreen.isDeleting': 'Виклик видаляється',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationTitle': 'Видалити виклик?',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationMessage':
    'Ви справді хочете видалити цей виклик?',
  'tovima.containers.ChallengeViewScreen.noChallenge': 'Викликів тут немає.',
  'tovima.containers.ChallengeViewScreen.challengeHasBeenRemoved':
    'Виклик, який ви шукаєте, видалено.',

  'tovima.containers.ConfirmAccountLocationScreen.headerTitle':
    'Щоб продовжити роботу з Mendu, підтвердьте своє розташування',
  'tovima.containers.ConfirmAccountLocationScreen.logout': 'Вийти',

  'tovima.containers.ConnectivityIndicator.offlineTitle': 'Немає мережі',

  'tovima.containers.CreateImprovementIdeaScreen.title': 'Нова ідея',
  'tovima.containers.CreateImprovementIdeaScreen.createButton': 'Створити',
  'tovima.containers.CreateImprovementIdeaScreen.placeholder': 'Назва ідеї покращення',

  'tovima.containers.CreateQuickAction.title': 'Нова швидка дія',
  'tovima.containers.CreateQuickAction.createButton': 'Створити',
  'tovima.containers.CreateTesk.titleMissing': 'Немає назви.',
  'tovima.containers.CreateQuickAction.placeholder': 'Назва швидкої дії',

  'tovima.components.InputFinancial.status.monthlyLabel': '/ міс.',

  'tovima.containers.ProfileLocationsScreen.applyButton': 'Застосувати',

  'tovima.Profile.EditPersonalInformation.title': 'Особисті дані',
  'tovima.Profile.EditPersonalInformation.save': 'Зберегти',
  'tovima.Profile.EditPersonalInformation.firstNameLabel': 'Ім’я',
  'tovima.Profile.EditPersonalInformation.firstNamePlaceholder': 'Олександр',
  'tovima.Profile.EditPersonalInformation.lastNameLabel': 'Прізвище',
  'tovima.Profile.EditPersonalInformation.lastNamePlaceholder': 'Коваленко',
  'tovima.Profile.EditPersonalInformation.nicknameLabel': 'Як до вас звертатися',
  'tovima.Profile.EditPersonalInformation.nicknamePlaceholder': 'Сашко',
  'tovima.Profile.EditPersonalInformation.emailLabel': 'Ел. пошта',
  'tovima.Profile.EditPersonalInformation.jobPositionLabel': 'Посада',
  'tovima.Profile.EditPersonalInformation.jobPositionPlaceholder': 'Майстер складальної дільниці',
  'tovima.Profile.EditPersonalInformation.employeIdLabel': 'Табельний номер',
  'tovima.Profile.EditPersonalInformation.employeeIdPlaceholder': '153682',
  'tovima.Profile.EditPersonalInformation.locationLabel': 'Розташування',
  'tovima.Profile.EditPersonalInformation.tagsLabel': 'Теги',
  'tovima.Profile.EditPersonalInformation.requiredField': 'Це поле обов’язкове.',
  'tovima.Profile.EditPersonalInformation.invalidCharacterError':
    "Щоб продовжити, видаліть символ '{invalidCharacter}'",

  'tovima.containers.ProfileTags.applyButton': 'Застосувати',

  'tovima.containers.Profile.EditSkills.editSkills': 'Змінити навички',
  'tovima.containers.Profile.EditSkills.save': 'Зберегти',
  'tovima.containers.Profile.EditSkills.addANewSkill': 'Додайте навичку',
  'tovima.containers.Profile.EditSkills.addButton': 'Додати',
  'tovima.containers.Profile.EditSkills.skillAlreadyExists': 'Така навичка вже є',
  'tovima.containers.Profile.EditSkills.invalidCharacterError':
    "Щоб продовжити, видаліть символ '{invalidCharacter}'",

  'tovima.components.EditTextProperty.invalidCharacterError':
    "Щоб продовжити, видаліть символ '{invalidCharacter}'",

  'tovima.containers.TeskCard.challengeStarts': 'Почнеться {formattedDate}',
  'tovima.containers.TeskCard.challengeEnds': 'Завершиться {formattedDate}',
  'tovima.containers.TeskCard.challengeClosed': 'Завершено {formattedDate}',
  'tovima.containers.TeskCard.tesk': '{tesksQty, plural, other {Покращень: #}}',

  'tovima.containers.ExplorerScreen.tesksTabTitle': 'Покра\u00adщення',
  'tovima.containers.ExplorerScreen.challengesTabTitle': 'Виклики',
  'tovima.containers.ExplorerScreen.usersTabTitle': 'Люди',

  'tovima.containers.ExplorerScreen.ListEmptyState.title': 'Тут поки порожньо',
  'tovima.containers.ExplorerScreen.ListEmptyState.message':
    'Створіть покращення або долучіться до виклику',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchTitle': 'Нічого не знайдено',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchMessage': 'Спробуйте інші слова',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineTitle': 'Нічого не знайдено',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineMessage':
    'Серед даних на пристрої нічого не знайдено.\nПідключіть телефон до інтернету й спробуйте ще раз.',

  'tovima.containers.FilterTeskScreen.filtersTabTitle': 'Фільтри',
  'tovima.containers.FilterTeskScreen.groupsTabTitle': 'Групи',
  'tovima.containers.FilterTeskScreen.header.apply': 'Застосувати',

  'tovima.containers.FilterTeskScreen.GroupRow.details': 'Докладніше: {title}',

  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateTitle': 'Тут поки порожньо...',
  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateText': 'Груп немає',
  'tovima.containers.FilterTeskScreen.GroupsTab.alreadySelectedFilter':
    'Якщо вибрати групу, фільтр скинеться, а список покращень оновиться.',

  'tovima.containers.FilterTeskScreen.WarningBanner.close': 'Закрити',

  'tovima.containers.FilterTeskScreen.FiltersTab.group': 'Група',
  'tovima.containers.FilterTeskScreen.FiltersTab.myTeams': 'Мої команди',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType': 'Тип покращення',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.improvementIdea': 'Ідея покращення',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.quickAction': 'Швидка дія',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.all': 'Усі',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition': 'Стан',
  'tovima.containers.FilterTeskScreen.FiltersTab.category': 'Категорія',
  'tovima.containers.FilterTeskScreen.FiltersTab.myrole': 'Моя роль',
  'tovima.containers.FilterTeskScreen.FiltersTab.area': 'Дільниця',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.inprogress': 'У роботі',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.readytoimplement': 'Не впроваджено',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.learned': 'Здобуто досвід',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.completed': 'Завершено',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.mytesks': 'Власник',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.coaching': 'Наставник',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.collaborate': 'Учасник',
  'tovima.containers.FilterTeskScreen.FiltersTab.alreadySelectedGroup':
    'Якщо вибрати фільтр, група скинеться, а список покращень оновиться.',

  'tovima.containers.FindingScreen.AddressFindingScreen.whatDidYouDo': 'Що ви зробили?',
  'tovima.containers.FindingScreen.AddressFindingScreen.addressFinding': 'Усунути зауваження',
  'tovima.containers.FindingScreen.AddressFindingScreen.markAsResolved': 'Позначити як усунене',
  'tovima.containers.FindingScreen.AddressFindingScreen.syncPending':
    'Щоб позначити зауваження як усунене, спершу дочекайтеся його синхронізації.',
  'tovima.containers.FindingScreen.AddressFindingScreen.creatingTesk': 'Покращення створюється...',
  'tovima.containers.FindingScreen.AddressFindingScreen.invalidCharacterError':
    "Щоб продовжити, видаліть символ '{invalidCharacter}'",

  'tovima.containers.FindingAssigneesScreen.accountsLimitMessage':
    'Виконавців може бути не більше {limit}',

  'tovima.containers.FindingScreen.EditFindingScreen.editFinding': 'Змінити зауваження',
  'tovima.containers.FindingScreen.EditFindingScreen.situation': 'Назва зауваження',
  'tovima.containers.FindingScreen.EditFindingScreen.selectOption': 'Виберіть виконавців',
  'tovima.containers.FindingScreen.EditFindingScreen.resolutionFlow': 'Спосіб усунення',
  'tovima.containers.FindingScreen.EditFindingScreen.invalidCharacterError':
    "Щоб продовжити, видаліть символ '{invalidCharacter}'",
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundTitle': 'Зауваження оновлено',
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundMessage':
    'Зауваження, яке ви шукаєте, синхронізовано, і його даних тут більше немає.',

  'tovima.containers.FindingScreen.OfflineAlert.alertDescription':
    'Зв’язок зник.\nБез інтернету доступні не всі функції.',
  'tovima.containers.FindingScreen.OfflineAlert.learnMore': 'Докладніше',

  'tovima.containers.FindingScreen.deleteFindingConfirmationTitle': 'Видалити зауваження?',
  'tovima.containers.FindingScreen.deleteFindingConfirmationMessage':
    'Зауваження буде видалено одразу. Скасувати це не можна.',
  'tovima.containers.FindingScreen.completedAlertText':
    'Це зауваження вже усунено. Торкніться, щоб побачити результат.',
  'tovima.containers.FindingScreen.inProgressAlertText':
    'Це зауваження в роботі. Торкніться, щоб побачити, як ідуть справи.',
  'tovima.containers.FindingScreen.findingNotFoundTitle': 'Зауваження оновлено',
  'tovima.containers.FindingScreen.findingNotFoundMessage':
    'Зауваження, яке ви шукаєте, синхронізовано, і його даних тут більше немає.',
  'tovima.containers.FindingScreen.creatingTesk': 'Покращення створюється...',

  'tovima.containers.FindingsToAddress.title': 'Відкриті зауваження',
  'tovima.containers.FindingsToAddress.emptyStateTitle': 'Усе зроблено!',
  'tovima.containers.FindingsToAddress.emptyStateMessage': 'Усі зауваження усунено.\nГарного дня!',

  'tovima.containers.ForgotPasswordScreen.emailOrUsernameTextInputLabel':
    'Ел. пошта або ім’я користувача',
  'tovima.containers.ForgotPasswordScreen.headerTitle': 'Забули пароль?',
  'tovima.containers.ForgotPasswordScreen.instructionsMessage':
    'Немає пароля? Ми надішлемо вам листа з поясненням, як створити новий.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordButtonTitle': 'Відновити пароль',
  'tovima.containers.ForgotPasswordScreen.fieldIsRequired': 'Обов’язкове поле',
  'tovima.containers.ForgotPasswordScreen.emailIsInvalid': 'Неправильна адреса ел. пошти.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordErrorModalTitle':
    'Не вдалося відновити пароль.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalTitle': 'Готово!',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalMessage':
    'Ми надіслали вам листа з поясненням, як відновити пароль.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordDismissModalAction': 'Закрити',
  'tovima.containers.ForgotPasswordScreen.The_account_is_not_a_valid_account':
    'Облікового запису з такою адресою немає.',

  'tovima.sagas.checkAccountStatus.genericError': 'Щось пішло не так. Спробуйте ще раз.',

  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.businessUnits': 'Підрозділ',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.countries': 'Країна',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.sites': 'Майданчик',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.areas': 'Дільниця',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.products': 'Продукт',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.others': 'Інше',

  'tovima.containers.HelpScreen.help_title': 'Допомога',
  'tovima.containers.HelpScreen.help_message':
    'Якщо щось не виходить або потрібна допомога, напишіть нам у чат чи зазирніть до центру підтримки: там є відповіді на найчастіші запитання.',
  'tovima.containers.HelpScreen.helpCenterMessage':
    'Якщо щось не виходить, зазирніть до центру підтримки: там є відповіді на найчастіші запитання.',
  'tovima.containers.HelpScreen.help_center': 'Центр підтримки',
  'tovima.containers.HelpScreen.chat': 'Чат із підтримкою',

  'tovima.containers.TermsOfServiceAlert.termsOfService': 'Умови використання',
  'tovima.containers.TermsOfServiceAlert.message': 'Майже готово! Щоб почати, прийміть:',
  'tovima.containers.TermsOfServiceAlert.ourTermsOfService': 'Наші умови використання',
  'tovima.containers.TermsOfServiceAlert.ourPrivacyPolicy': 'Нашу політику конфіденційності',
  'tovima.containers.TermsOfServiceAlert.yourOrganizationTerms':
    'Умови використання вашої організації',
  'tovima.containers.TermsOfServiceAlert.acceptButton': 'Прийняти',
  'tovima.containers.TermsOfServiceAlert.logOutButton': 'Вийти',

  'tovima.containers.MainScreen.routineCardTitle': 'Обходи',
  'tovima.containers.MainScreen.routineCardMessage':
    'На старт, увага, руш! Час почати новий обхід і знайти, що можна покращити.',
  'tovima.containers.MainScreen.routineCardAction': 'До обходів',
  'tovima.containers.MainScreen.improvementIdea': 'Ідея покращення',
  'tovima.containers.MainScreen.quickAction': 'Швидка дія',
  'tovima.containers.MainScreen.challenge': 'Виклик',
  'tovima.containers.MainScreen.quickActionEmptyState':
    'Озирніться довкола: щось лежить не на місці? Є небезпека? Виправте це!',
  'tovima.containers.MainScreen.improvementIdeaEmptyState':
    'Знаєте, як спростити або покращити свою роботу? Покращення на 1 % починається тут!',
  'tovima.containers.MainScreen.challengeEmptyState':
    'Набридло знову і знову бачити ту саму проблему? Покличте команду шукати рішення!',
  'tovima.containers.MainScreen.validateIdeas': 'Підтвердити ідеї',
  'tovima.containers.MainScreen.validateIdeasDescription':
    'Перевірте, чи немає ідей, які чекають на ваше підтвердження.',
  'tovima.containers.MainScreen.goToValidations': 'До підтверджень',
  'tovima.containers.MainScreen.create': 'Створити',
  'tovima.containers.MainScreen.activeChallenges': 'Активні виклики',
  'tovima.containers.MainScreen.ideasInProgress': 'Покращення в роботі',
  'tovima.containers.MainScreen.myTeamsInProgressTesks': 'У роботі в моїх командах',
  'tovima.containers.MainScreen.offlineTesks': 'Покращення на пристрої',
  'tovima.containers.MainScreen.findingsToAddress': 'Відкриті зауваження',
  'tovima.containers.MainScreen.seeAll': 'Усі',
  'tovima.containers.MainScreen.ends': 'завершиться',
  'tovima.containers.MainScreen.hello': 'Вітаємо, {name}!',
  'tovima.containers.MainScreen.welcomeBack': 'З поверненням!',
  'tovima.containers.MainScreen.headerSubtitle':
    'Культуру творять ваші дії. Що ви зробите сьогодні?',
  'tovima.containers.MainScreen.goToProfile': 'Відкрити профіль',
  'tovima.containers.MainScreen.addPicture': 'Додайте своє фото',
  'tovima.containers.MainScreen.lastUpdate': 'Остання зміна',
  'tovima.containers.MainScreen.offlineAlert':
    'Зв’язок зник. Без інтернету доступні не всі функції.',
  'tovima.containers.MainScreen.offlineLearnMore': 'Докладніше',

  'tovima.components.ImageGallery.title': 'Фото',
  'tovima.components.ImageGallery.error': 'Не вдалося завантажити фото.',

  'tovima.containers.AdjustTeskScreen.in_progress': 'У роботі',
  'tovima.containers.AdjustTeskScreen.complete': 'Етап завершено',
  'tovima.containers.AdjustTeskScreen.solution_question': 'Яке рішення?',
  'tovima.containers.AdjustTeskScreen.solution_question_placeholder':
    'Що зміниться у стандарті, процесі, чеклисті, конструкції тощо, щоб рішення закріпилося?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationLabel': 'Чого бракує?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationPlaceholder':
    'Напишіть, чому це рішення не впроваджено.',
  'tovima.containers.AdjustTeskScreen.save_action': 'Зберегти',
  'tovima.containers.AdjustTeskScreen.missing_fields_validation':
    'Не все заповнено. Щоб продовжити, заповніть поля попереднього етапу.',
  'tovima.containers.AdjustTeskScreen.missingFieldsActionValidation': 'Заповнити',
  'tovima.containers.AdjustTeskScreen.suggestTitle': 'Запропонуйте це покращення для іншого місця',
  'tovima.containers.AdjustTeskScreen.tagsScreenTitle': 'Інше місце',
  'tovima.containers.AdjustTeskScreen.completeTeskLabel': 'Позначити покращення як завершене',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogTitle': 'Ура!',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogMessage':
    'Ви завершили це покращення. Вказати, який ефект воно дало?',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogOkButton': 'До підсумків',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogCloseButton': 'Закрити',

  'tovima.containers.CheckTeskScreen.alertTitle': 'Позначити «Здобуто досвід»?',
  'tovima.containers.CheckTeskScreen.alertMessage':
    'Якщо позначити, що ви здобули досвід, дані наступних етапів буде видалено. Продовжити?',
  'tovima.containers.CheckTeskScreen.alertProceed': 'Продовжити',
  'tovima.containers.CheckTeskScreen.alertCancel': 'Скасувати',
  'tovima.containers.CheckTeskScreen.in_progress': 'У роботі',
  'tovima.containers.CheckTeskScreen.complete': 'Етап завершено',
  'tovima.containers.CheckTeskScreen.experiment_question': 'Спроба вдалася?',
  'tovima.containers.CheckTeskScreen.learn_question': 'Чого ви навчилися?',
  'tovima.containers.CheckTeskScreen.placeholder':
    'Ми вчимося на невдачах. Що б ви зробили інакше наступного разу? Що було несподіваним?',
  'tovima.containers.CheckTeskScreen.missing_fields':
    'Не все заповнено. Щоб продовжити, заповніть поля попереднього етапу.',
  'tovima.containers.CheckTeskScreen.missing_fields_action': 'Заповнити',
  'tovima.containers.CheckTeskScreen.finish_action': 'Завершити покращення',
  'tovima.containers.CheckTeskScreen.modal_title': 'Тепер ви знаєте більше',
  'tovima.containers.CheckTeskScreen.modal_message':
    'Спроба не вдалася, зате сьогодні ми дізналися щось нове.\n\nСтворити нове покращення?',
  'tovima.containers.CheckTeskScreen.button_yes': 'Так',
  'tovima.containers.CheckTeskScreen.button_no': 'Ні',
  'tovima.containers.CheckTeskScreen.save': 'Зберегти',

  'tovima.containers.DoTeskScreen.labelInProgress': 'У роботі',
  'tovima.containers.DoTeskScreen.labelComplete': 'Етап завершено',
  'tovima.containers.DoTeskScreen.title': 'Що ви зробили?',
  'tovima.containers.DoTeskScreen.missingFieldsMessage': 'Щоб почати цей етап, додайте наставника.',
  'tovima.containers.DoTeskScreen.missingFieldsAction': 'Додати наставника',
  'tovima.containers.DoTeskScreen.missingFieldsActionValidation': 'Заповнити',
  'tovima.containers.DoTeskScreen.save': 'Зберегти',
  'tovima.containers.DoTeskScreen.placeholder':
    'Випробуйте ідею або її частину в ділі. Чи можна зібрати найпростіший прототип або модель? Спробувати дешевше, ніж аналізувати!',
  'tovima.containers.DoTeskScreen.missing_fields_validation':
    'Не все заповнено. Щоб продовжити, заповніть поля попереднього етапу.',

  'tovima.containers.TezkViewScreen.plan.problem': 'У чому проблема?',
  'tovima.containers.TezkViewScreen.plan.problemPlaceholder':
    'Коротко й чітко опишіть, що має вирішити команда. Добре описана проблема вже наполовину вирішена.',
  'tovima.containers.TezkViewScreen.plan.idea': 'У чому ідея?',
  'tovima.containers.TezkViewScreen.plan.ideaPlaceholder':
    'Як зменшити, усунути проблему або запобігти їй? Чи можна прибрати її першопричину? З якого кроку краще почати?',
  'tovima.containers.TezkViewScreen.plan.result': 'Що це дасть?',
  'tovima.containers.TezkViewScreen.plan.resultPlaceholder':
    'Що станеться, якщо впровадити вашу ідею? Опишіть користь або покращення, якого можна досягти. Чи можна виразити це в цифрах?',
  'tovima.containers.TezkViewScreen.plan.inProgress': 'У роботі',
  'tovima.containers.TezkViewScreen.plan.complete': 'Етап завершено',
  'tovima.containers.TezkViewScreen.plan.category': 'Виберіть категорії',
  'tovima.containers.TezkViewScreen.plan.categoryScreenTitle': 'Категорія',
  'tovima.containers.TezkViewScreen.plan.next': 'Далі',
  'tovima.containers.TezkViewScreen.plan.save': 'Зберегти',

  'tovima.containers.ImprovementIdeaViewScreen.review.optionalStage': 'Необов’язково',
  'tovima.containers.ImprovementIdeaViewScreen.review.stageComplete': 'Етап завершено',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetaryDescription':
    '{amount} {currency} / міс.',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetarySuffix': '{currency} / міс.',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionTitle':
    'На скільки знизилися витрати?',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionLabel':
    'На скільки знизилися витрати?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCostReductionTitle': 'Зниження витрат',
  'tovima.containers.ImprovementIdeaViewScreen.review.revenueTitle':
    'Скільки отримано нового доходу?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueLabel':
    'Скільки приблизно отримано доходу?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueTitle': 'Дохід',
  'tovima.containers.ImprovementIdeaViewScreen.review.investmentTitle': 'Скільки коштів вкладено?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentLabel':
    'Скільки коштів вкладено?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentTitle': 'Інвестиції',
  'tovima.containers.ImprovementIdeaViewScreen.review.estimationExplanationTitle':
    'Як ви оцінили користь?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationPlaceholder':
    'Наприклад, опишіть, що вийшло добре і що могло б вийти ще краще.',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationTitle':
    'Оцінка користі',
  'tovima.containers.ImprovementIdeaViewScreen.review.categoriesTitle': 'Яка користь для компанії?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCategoriesTitle': 'Користь',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionTitle': 'Економія часу',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionLabel':
    'Скільки часу ви заощадили?',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedTitle': 'Витрати часу',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedLabel':
    'Скільки часу ви витратили?',

  'tovima.containers.TezkViewScreen.teskSettings': 'Деталі',
  'tovima.containers.TezkViewScreen.share': 'Поділитися',
  'tovima.containers.TezkViewScreen.addToChallenge': 'Додати до виклику',
  'tovima.containers.TezkViewScreen.comments': 'Коментарі',
  'tovima.containers.TezkViewScreen.notes': 'Нотатки',
  'tovima.containers.TezkViewScreen.validate': 'Підтвердити',
  'tovima.containers.TezkViewScreen.delete': 'Видалити',
  'tovima.containers.TezkViewScreen.plan': '{context, select, pdca {План} mendu {Опис}}',
  'tovima.containers.TezkViewScreen.do': '{context, select, pdca {Дія} mendu {Спроба}}',
  'tovima.containers.TezkViewScreen.check': '{context, select, pdca {Перевірка} mendu {Перевірка}}',
  'tovima.containers.TezkViewScreen.adjust':
    '{context, select, pdca {Коригування} mendu {Розвиток}}',
  'tovima.containers.TezkViewScreen.review': 'Підсумки',
  'tovima.containers.TezkViewScreen.points': '{points, plural, other {Балів: #}}',
  'tovima.containers.TezkViewScreen.improvementIdea': 'Ідея покращення',
  'tovima.containers.TezkViewScreen.title': 'Видалити покращення?',
  'tovima.containers.TezkViewScreen.message':
    'Ви справді хочете видалити це покращення? Скасувати це не можна.',
  'tovima.containers.TezkViewScreen.deleteButton': 'Видалити',
  'tovima.containers.TezkViewScreen.cancelButton': 'Скасувати',
  'tovima.containers.TezkViewScreen.deleteError': 'Не вдалося видалити покращення.',
  'tovima.containers.TezkViewScreen.unsyncContentAlert':
    'Частину даних ще не надіслано. Ми надішлемо їх, коли з’явиться інтернет.',
  'tovima.containers.TezkViewScreen.understoodUnsyncContentAlert': 'Зрозуміло',
  'tovima.containers.TezkViewScreen.notFoundTeskTitle': 'Покращень тут немає',
  'tovima.containers.TezkViewScreen.notFoundTeskMessage': 'Покращення, яке ви шукаєте, видалено.',
  'tovima.containers.TezkViewScreen.teskFromFindingMessage':
    'Скористайтеся цією можливістю: розберіться в проблемі, спробуйте рішення й зробіть висновки.',
  'tovima.containers.TezkViewScreen.translatingTesk': 'Ідея покращення перекладається...',
  'tovima.containers.TezkViewScreen.loadingTesk': 'Ідея покращення завантажується...',

  'tovima.profileScreen.Account.language': 'Мова',
  'tovima.profileScreen.Account.save': 'Зберегти',
  'tovima.profileScreen.Account.changingLangMessage': 'Мова змінюється...',

  'tovima.containers.LocationScreen.businessUnit': 'Підрозділ',
  'tovima.containers.LocationScreen.country': 'Країна',
  'tovima.containers.LocationScreen.mainAction': 'Зберегти',
  'tovima.containers.LocationScreen.missingFieldsMessage': 'Укажіть розташування повністю.',
  'tovima.containers.LocationScreen.missingFieldsTitle': 'Не все заповнено.',
  'tovima.containers.LocationScreen.site': 'Майданчик',
  'tovima.containers.LocationScreen.title': 'Розташування',
  'tovima.containers.LocationScreen.attributesCounter':
    '{attributeName}{attributesCount, plural, =1 {} other { і ще {attributesCountMinusOne}}}',
  'tovima.containers.LocationScreen.applyButton': 'Застосувати',

  'tovima.containers.LoginScreen.headerTitle': 'Вхід',
  'tovima.containers.LoginScreen.emailOrUsernameTextInputLabel': 'Ел. пошта або ім’я користувача',
  'tovima.containers.LoginScreen.continueButton': 'Продовжити',
  'tovima.containers.LoginScreen.loadingLabel': 'Завантаження...',
  'tovima.containers.LoginScreen.fieldIsRequired': 'Це поле обов’язкове',
  'tovima.containers.LoginScreen.emailOrUsernameIsInvalid':
    'Неправильна ел. пошта або ім’я користувача',
  'tovima.containers.LoginScreen.alternativeLoginsLabel': 'або увійдіть через',
  'tovima.containers.LoginScreen.continueWithGoogle': 'Google',
  'tovima.containers.LoginScreen.continueWithMicrosoft': 'Microsoft',
  'tovima.containers.LoginScreen.auth0Button': 'Увійти через SSO',
  'tovima.containers.LoginScreen.helpButtonMessage': 'Потрібна допомога?',

  'tovima.containers.MediaManagementScreen.title': 'Додати фото',
  'tovima.containers.MediaManagementScreen.description':
    'Можна додати {maxImages, plural, =1 {одне фото} other {до # фото}}.',
  'tovima.containers.MediaManagementScreen.saveButton': 'Зберегти',

  'tovima.containers.NotesScreen.inputPlaceholder': 'Напишіть нотатку',
  'tovima.containers.NotesScreen.invalidCharacterError':
    "Щоб продовжити, видаліть символ '{invalidCharacter}'",
  'tovima.containers.NotesScreen.inputPlaceholderReadOnly': 'Нотаток немає',

  'tovima.containers.NotificationsScreen.title': 'Сповіщення',
  'tovima.containers.NotificationsScreen.noNotifications': 'Сповіщень поки немає',
  'tovima.containers.NotificationsScreen.stayTuned':
    'Тут з’являться сповіщення про те, що стосується вас',
  'tovima.containers.NotificationsScreen.offlineStateTitle': 'Недоступно',
  'tovima.containers.NotificationsScreen.offlineStateMessage':
    'В офлайн-режимі сповіщення не завантажуються.\nСпробуйте ще раз, коли буде стабільний зв’язок.',

  'tovima.components.OfflineInfo.title': 'Офлайн-режим',
  'tovima.components.OfflineInfo.message':
    'Інтернет повільний або його немає. Деякі розділи вимкнено, або вони працюють не повністю.\n\nВи й далі можете створювати покращення (Tesk) і переглядати те, що вже завантажено.\n\nНові дані збережуться на вашому пристрої й матимуть позначку, доки не синхронізуються з нашими серверами.',

  'tovima.containers.PasswordScreen.headerTitle': 'Вхід',
  'tovima.containers.PasswordScreen.passwordTextInputLabel ': 'Пароль',
  'tovima.containers.PasswordScreen.fieldIsRequired': 'Введіть пароль',
  'tovima.containers.PasswordScreen.login': 'Увійти',
  'tovima.containers.PasswordScreen.loading': 'Завантаження...',
  'tovima.containers.PasswordScreen.forgottenPassword': 'Забули пароль?',
  'tovima.containers.PasswordScreen.resetPassword': 'Скинути',

  'tovima.components.ProblemSolvingScreen.title': 'Розв’язання проблем на телефоні недоступне',
  'tovima.components.ProblemSolvingScreen.content':
    'Щоб дізнатися більше, відкрийте нашу вебверсію.',

  'tovima.containers.Profile.About.AboutCard.about': 'Про себе',
  'tovima.containers.Profile.About.AboutCard.location': 'Розташування',
  'tovima.containers.Profile.About.AboutCard.tags': 'Теги',

  'tovima.containers.Profile.About.SkillsCard.skills': 'Навички',
  'tovima.containers.Profile.EmptySkills.title': 'Тут поки порожньо...',
  'tovima.containers.Profile.EmptySkills.message':
    'Навичок поки немає.\nДодайте їх кнопкою «Змінити».',
  'tovima.containers.Profile.EmptySkills.messageThirdPerson': 'Навичок поки немає.',

  'tovima.containers.Profile.EmptyLatestTesks.title': 'Тут поки порожньо',
  'tovima.containers.Profile.EmptyLatestTesks.message':
    'Створіть покращення, і у вашому профілі з’явиться активність.',
  'tovima.containers.Profile.EmptyLatestTesks.messageThirdPerson':
    'У цього користувача немає активності.',

  'tovima.containers.Profile.Activity.PerformanceCard.title': 'Досягнення',
  'tovima.containers.Profile.Activity.PerformanceCard.hightlighted': 'Відзначено',
  'tovima.containers.Profile.Activity.PerformanceCard.completed': 'Завершено',
  'tovima.containers.Profile.Activity.PerformanceCard.inProgress': 'У роботі',

  'tovima.containers.Profile.Activity.lastCompletedTesks': 'Нещодавно завершено',
  'tovima.containers.Profile.Activity.recentCollabors': 'Нещодавно працювали разом',

  'tovima.componets.ProfileTeskCard.improvementIdea': 'Ідея покращення',
  'tovima.componets.ProfileTeskCard.quickAction': 'Швидка дія',

  'tovima.containers.ProfileScreem.emptyState.title': 'Тут поки порожньо',
  'tovima.containers.ProfileScreem.emptyState.message':
    'Створіть покращення, і у вашому профілі з’явиться активність',
  'tovima.containers.ProfileScreem.emptyState.messageThirdPerson':
    'У цього користувача немає активності',

  'tovima.containers.Profile.takePicture': 'Зробити фото',
  'tovima.containers.Profile.selectPicture': 'Вибрати фото',
  'tovima.containers.Profile.deletePicture': 'Видалити фото',
  'tovima.containers.Profile.deleteImageConfirmationTitle': 'Видалити фото профілю?',
  'tovima.containers.Profile.deleteImageConfirmationMessage':
    'Ви справді хочете видалити фото профілю?',
  'tovima.containers.Profile.deleteButton': 'Видалити',
  'tovima.containers.Profile.cancelButton': 'Скасувати',
  'tovima.containers.Profile.changePicture': 'Змінити фото профілю',
  'tovima.containers.Profile.showPicture': 'Фото профілю',
  'tovima.containers.Profile.offlineAlert':
    'Без стабільного зв’язку не вдається завантажити останні дані вашого профілю.',
  'tovima.containers.Profile.offlineAlertThirdPerson':
    'Без стабільного зв’язку не вдається завантажити останні дані профілю.',
  'tovima.containers.Profile.understoodOfflineAlert': 'Зрозуміло',
  'tovima.containers.Profile.offlineTitle': 'Не вдалося завантажити покращення',
  'tovima.containers.Profile.offlineMessage':
    'Зв’язок слабкий або його немає.\nСпробуйте ще раз пізніше.',
  'tovima.containers.Profile.status.pointsLabel': 'бал.',
  'tovima.containers.Profile.status.activity': 'Активність',
  'tovima.containers.Profile.status.myTesks': 'Покра\u00adщення',
  'tovima.containers.Profile.status.aboutMe': 'Про себе',

  'tovima.containers.Profile.status.settings': 'Налаштування',
  'tovima.containers.Profile.status.account': 'Обліковий запис',
  'tovima.containers.Profile.status.about': 'Про застосунок',
  'tovima.containers.Profile.status.legalInformation': 'Правова інформація',
  'tovima.containers.Profile.status.termsOfService': 'Умови використання',
  'tovima.containers.Profile.status.privacyPolicy': 'Політика конфіденційності',
  'tovima.containers.Profile.status.version': 'Версія {version}, збірка {buildVersion}',
  'tovima.containers.Profile.status.copyright': '© {year} Mendu. Усі права захищено.',
  'tovima.containers.Profile.status.changePassword': 'Змінити пароль',
  'tovima.containers.Profile.status.language': 'Мова',
  'tovima.containers.Profile.status.emailNotifications': 'Сповіщення ел. поштою',
  'tovima.containers.Profile.status.emailNotificationsText':
    'Отримувати ел. поштою сповіщення про все, що відбувається на вашому майданчику.',
  'tovima.containers.Profile.status.weeklyReport': 'Звіт за тиждень',
  'tovima.containers.Profile.status.weeklyReportText':
    'Отримувати раз на тиждень звіт про вашу активність і активність на вашому майданчику.',
  'tovima.containers.Profile.status.pushNotifications': 'Push-сповіщення',
  'tovima.containers.Profile.status.pushNotificationsText':
    'Отримувати push-сповіщення на всіх мобільних пристроях, де ви ввійшли в застосунок.',
  'tovima.containers.Profile.status.shareAnalytics': 'Ділитися аналітикою з Mendu',
  'tovima.containers.Profile.status.shareAnalyticsText1':
    'Ми збираємо деякі дані про вашу активність, щоб зробити застосунок зручнішим.',
  'tovima.containers.Profile.status.shareAnalyticsText2':
    'Якщо вимкнути це, ви не зможете писати в чат підтримки: доведеться звертатися ел. поштою.',
  'tovima.containers.Profile.status.newPassword': 'Новий пароль',
  'tovima.containers.Profile.status.confirmPassword': 'Повторіть новий пароль',
  'tovima.containers.Profile.status.security': 'Надійність',
  'tovima.containers.Profile.status.passwordNotMatch': 'Паролі не збігаються.',
  'tovima.containers.Profile.status.updatePassword': 'Змінити пароль',
  'tovima.containers.Profile.status.passwordUpdateSuccess': 'Пароль змінено!',
  'tovima.containers.Profile.status.passwordUpdateError': 'Не вдалося змінити пароль.',
  'tovima.containers.Profile.status.weak': 'низька',
  'tovima.containers.Profile.status.shabby': 'непогана',
  'tovima.containers.Profile.status.strong': 'висока',
  'tovima.containers.Profile.status.excellent': 'чудова!',

  'tovima.containers.QuickActionViewScreenAfterTab.complete': 'Етап завершено',
  'tovima.containers.QuickActionViewScreenAfterTab.inProgress': 'У роботі',
  'tovima.containers.QuickActionViewScreenAfterTab.actionTaken': 'Що ви зробили?',
  'tovima.containers.QuickActionViewScreenAfterTab.otherPlaces': 'Де ще таке може статися?',
  'tovima.containers.QuickActionViewScreenAfterTab.whoSolved': 'Хто це вирішив?',
  'tovima.containers.QuickActionViewScreenAfterTab.save': 'Зберегти',
  'tovima.containers.QuickActionViewScreenAfterTab.solutionPlaceholder':
    'Напишіть, як ви вирішили проблему',
  'tovima.containers.QuickActionViewScreenAfterTab.completeQuickAction': 'Завершити швидку дію',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsTitle': 'Не все заповнено.',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessage':
    'Щоб почати цей етап, заповніть решту полів на етапі «До».',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessageAction': 'Заповнити',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalTitle': 'Ура!',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalMessage':
    'Ви завершили це покращення. Вказати, який ефект воно дало?',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalAction': 'До підсумків',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalClose': 'Закрити',

  'tovima.containers.QuickActionViewScreenBeforeTab.complete': 'Етап завершено',
  'tovima.containers.QuickActionViewScreenBeforeTab.inProgress': 'У роботі',
  'tovima.containers.QuickActionViewScreenBeforeTab.situation': 'У чому проблема?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationEditTitle': 'У чому проблема?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationPlaceholder': 'Опишіть проблему',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationMainAction': 'Зберегти',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypes': 'Який тип проблеми?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesTitle': 'Тип ситуації',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesMainAction': 'Зберегти',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsTitle': 'Яка користь для компанії?',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsEditCategoriesPropertyTitle': 'Користь',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsMainAction': 'Зберегти',

  'tovima.containers.QuickActionViewScreenReviewTab.optionalStage': 'Необов’язкові поля',
  'tovima.containers.QuickActionViewScreenReviewTab.stageComplete': 'Підсумки заповнено',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionTitle':
    'На скільки знизилися витрати?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReduction': 'Зниження витрат',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionLabel':
    'На скільки приблизно знизилися витрати?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionAccordionTitle':
    'Зниження витрат за місяць',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionSuffix': '{currency} / міс.',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionDescription':
    '{amount} {currency} / міс.',
  'tovima.containers.QuickActionViewScreenReviewTab.investment': 'Інвестиції',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentTitle': 'Скільки коштів вкладено?',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentAccordionTitle': 'Інвестиції',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentLabel': 'Скільки коштів вкладено?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionTitle': 'Економія часу',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionLabel':
    'Скільки часу ви заощадили?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedTitle': 'Витрати часу',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedLabel':
    'Скільки часу ви витратили?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactTitle': 'Як ви оцінили ефект?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyTitle': 'Оцінка ефекту',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyPlaceholder':
    'Опишіть, як ви підрахували наслідки проблеми і яким збиткам вдалося запобігти.',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsTitle': 'Яка користь для компанії?',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsEditCategoriesPropertyTitle': 'Користь',

  'tovima.containers.QuickActionViewScreen.teskSettings': 'Деталі',
  'tovima.containers.QuickActionViewScreen.comments': 'Коментарі',
  'tovima.containers.QuickActionViewScreen.share': 'Поділитися',
  'tovima.containers.QuickActionViewScreen.addToChallenge': 'Додати до виклику',
  'tovima.containers.QuickActionViewScreen.validate': 'Підтвердити',
  'tovima.containers.QuickActionViewScreen.delete': 'Видалити',
  'tovima.containers.QuickActionViewScreen.cancel': 'Скасувати',
  'tovima.containers.QuickActionViewScreen.before': 'До',
  'tovima.containers.QuickActionViewScreen.after': 'Після',
  'tovima.containers.QuickActionViewScreen.review': 'Підсумки',
  'tovima.containers.QuickActionViewScreen.points': '{points, plural, other {Балів: #}}',
  'tovima.containers.QuickActionViewScreen.teskType': 'Швидка дія',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationTitle': 'Видалити швидку дію?',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationMessage':
    'Ви справді хочете видалити цю швидку дію?',
  'tovima.containers.QuickActionViewScreen.unsyncContentAlert':
    'Частину даних ще не надіслано. Ми надішлемо їх, коли з’явиться інтернет.',
  'tovima.containers.QuickActionViewScreen.understoodUnsyncContentAlert': 'Зрозуміло',
  'tovima.containers.QuickActionViewScreen.cretedByFindingTitle': 'Чудово!',
  'tovima.containers.QuickActionViewScreen.createdByFindingDescription':
    'Із вашого зауваження створено швидку дію.\n\nВідкрийте її та, якщо хочете, додайте подробиці.',
  'tovima.containers.QuickActionViewScreen.understoodCreatedByFinding': 'Зрозуміло',
  'tovima.containers.QuickActionViewScreen.notFoundTeskTitle': 'Покращень тут немає',
  'tovima.containers.QuickActionViewScreen.notFoundTeskMessage':
    'Покращення, яке ви шукаєте, видалено.',
  'tovima.containers.QuickActionViewScreen.translatingTesk': 'Швидка дія перекладається...',
  'tovima.containers.QuickActionViewScreen.loadingTesk': 'Швидка дія завантажується...',
  'tovima.containers.QuickActionViewScreen.deletingTesk': 'Швидка дія видаляється...',
  'tovima.containers.QuickActionViewScreen.editSuggestedTagsTitle': 'Де ще?',

  'tovima.containers.AccountLocationScreen.headerTitle': 'Ваше розташування',

  'tovima.containers.ResgisterScreen.header': 'Новий обліковий запис',
  'tovima.containers.ResgisterScreen.emailLabel': 'Ел. пошта',
  'tovima.containers.ResgisterScreen.firstNameLabel': 'Ім’я',
  'tovima.containers.ResgisterScreen.lastNameLabel': 'Прізвище',
  'tovima.containers.ResgisterScreen.passwordLabel': 'Пароль',
  'tovima.containers.ResgisterScreen.confirmPasswordLabel': 'Повторіть пароль',
  'tovima.containers.ResgisterScreen.loginButton': 'Створити обліковий запис',
  'tovima.containers.ResgisterScreen.fieldIsRequired': 'Обов’язкове поле',
  'tovima.containers.ResgisterScreen.emailIsInvalid': 'Неправильна адреса ел. пошти.',
  'tovima.containers.ResgisterScreen.passwordTooShort': 'Пароль закороткий.',
  'tovima.containers.ResgisterScreen.passwordDoNotMatch': 'Паролі не збігаються.',
  'tovima.containers.ResgisterScreen.loadingLabel': 'Завантаження...',
  'tovima.containers.ResgisterScreen.sendEmailNotifications':
    'Надсилати мені сповіщення ел. поштою',
  'tovima.containers.ResgisterScreen.sendWeeklyReport': 'Надсилати мені звіт за тиждень',
  'tovima.containers.ResgisterScreen.termsOfServiceIntro': 'Я приймаю',
  'tovima.containers.ResgisterScreen.termsOfServiceCTA': 'умови використання',
  'tovima.containers.ResgisterScreen.invalidCharacterError':
    "Щоб продовжити, видаліть символ '{invalidCharacter}'",

  'tovima.containers.RoutineDefinitionScreen.findingsEmptyStateMessage':
    'У цьому обході немає зауважень.',
  'tovima.containers.RoutineDefinitionScreen.executionsEmptyStateMessage':
    'Цей обхід ще не проводили.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineTitle': 'Обхід вимкнено.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineMessage':
    'Увімкнути його можна у вебверсії.',
  'tovima.containers.RoutineDefinitionScreen.checklistTitle': 'Чеклист',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineTitle': 'Обходу немає',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineMessage':
    'Обхід, який ви шукаєте, видалено.',

  'tovima.containers.Checklist.sliderValueLabel': 'Вибране значення: {value}',
  'tovima.containers.Checklist.noneValueLabel': 'немає',
  'tovima.containers.Checklist.completeRoutineButton': 'Завершити обхід',
  'tovima.containers.Checklist.editResponsesButton': 'Змінити відповіді',
  'tovima.containers.Checklist.saveResponsesButton': 'Зберегти відповіді',
  'tovima.containers.Checklist.findingAddedMessage': 'Зауваження створено',

  'tovima.containers.Profile.ControlScreen.emptyStateTitle': 'Зауважень поки немає',
  'tovima.containers.Profile.ControlScreen.emptyStateMessage':
    'Тут поки немає зауважень.\nНапишіть своє в полі нижче.',
  'tovima.containers.Profile.ControlScreen.inputPlaceholder': 'Що ви помітили?',
  'tovima.containers.Profile.ControlScreen.invalidCharacterError':
    "Щоб продовжити, видаліть символ '{invalidCharacter}'",
  'tovima.containers.Profile.ControlScreen.checklistTabTitle': 'Чеклист',
  'tovima.containers.Profile.ControlScreen.findingsTabTitle': 'Заува\u00adження',
  'tovima.containers.Profile.ControlScreen.aboutTabTitle': 'Деталі',
  'tovima.containers.Profile.ControlScreen.executorLabel': 'Хто проводить',
  'tovima.containers.Profile.ControlScreen.finishRoutineButton': 'Завершити обхід',
  'tovima.containers.Profile.ControlScreen.completeModalTitle': 'Чудова робота',
  'tovima.containers.Profile.ControlScreen.completeModalMessage': 'Ви завершили обхід',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineTitle': 'Обходу немає',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineMessage':
    'Обхід, який ви шукаєте, видалено.',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationTitle': 'Видалити обхід?',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationMessage':
    'Обхід і його зауваження буде видалено назавжди. Скасувати це не можна.',

  'tovima.RoutineExecutionStart.startTitle': 'Почати обхід',
  'tovima.RoutineExecutionStart.editTitle': 'Змінити обхід',
  'tovima.RoutineExecutionStart.nameLabel': 'Назва обходу',
  'tovima.RoutineExecutionStart.teamSelectTitle': 'Команда',
  'tovima.RoutineExecutionStart.tagsSelectTitle': 'Теги',
  'tovima.RoutineExecutionStart.teamsEmptyStateTitle': 'Команд немає',
  'tovima.RoutineExecutionStart.teamsEmptyStateMessage':
    'Поки немає команд, які можна вибрати. Керувати командами можна у вебверсії.',
  'tovima.RoutineExecutionStart.teamsEmptySearchTitle': 'Нічого не знайдено',
  'tovima.RoutineExecutionStart.teamsEmptySearchMessage': 'Спробуйте інші слова.',

  'tovima.containers.RoutineDefinitionListScreen.emptyStateTitle': 'Обходів немає',
  'tovima.containers.RoutineDefinitionListScreen.emptyStateMessage':
    'Вам ще не призначили жодного обходу.',

  'tovima.containers.RoutineListScreen.emptyStateTitle': 'Обходів поки немає',
  'tovima.containers.RoutineListScreen.emptyStateMessage':
    'Тут поки немає обходів. Створіть новий кнопкою нижче.',

  'tovima.containers.RoutinesScreen.title': 'Обходи',
  'tovima.containers.RoutinesScreen.routinesAssignedTabTitle': 'Призначено вам',
  'tovima.containers.RoutinesScreen.routinesInProgressTabTitle': 'У роботі',

  'tovima.containers.PasswordInput.showPassword': 'Показати пароль',
  'tovima.containers.PasswordInput.hidePassword': 'Сховати пароль',

  'tovima.containers.SimilarTesks.status.similarTesks': 'Схожі покращення',
  'tovima.containers.SimilarTesks.teskType': 'Ідея покращення',
  'tovima.containers.SimilarTesks.alertMessage':
    '{totalSimilarTesks, plural, =1 {Уже є схоже покращення.} other {Уже є схожі покращення: #.}}',
  'tovima.containers.SimilarTesks.closeButton': 'Закрити',
  'tovima.containers.SimilarTesks.status.notImplemented': 'Не впроваджено',
  'tovima.containers.SimilarTesks.status.failed': 'Здобуто досвід',
  'tovima.containers.SimilarTesks.status.learned': 'Здобуто досвід',
  'tovima.containers.SimilarTesks.status.implemented': 'Завершено',
  'tovima.containers.SimilarTesks.status.completed': 'Завершено',
  'tovima.containers.SimilarTesks.status.inProgress': 'У роботі',
  'tovima.containers.SimilarTesks.status.validated': 'Підтверджено',

  'tovima.components.AppUpgradeAlert.title': 'Оновіть застосунок',
  'tovima.components.AppUpgradeAlert.message':
    'Ми попрацювали над тим, щоб застосунок став ще зручнішим.',
  'tovima.components.AppUpgradeAlert.button': 'Оновити зараз',
  'tovima.containers.OutdatedApp.message':
    'Вашу роботу на цьому пристрої збережено новішою версією застосунку. Вона в безпеці й повернеться після оновлення.',

  'tovima.containers.OpenElsewhere.title': 'Уже відкрито в іншій вкладці',
  'tovima.containers.OpenElsewhere.message':
    'Застосунок працює лише в одній вкладці, щоб нічого з вашої роботи не загубилося. Закрийте іншу вкладку, і він сам відкриється тут.',

  'tovima.containers.StartupHandler.status.crashTitle': 'Сталася неочікувана помилка',
  'tovima.containers.StartupHandler.status.crashMessage':
    'Щоб продовжити, перезапустіть застосунок.',
  'tovima.containers.StartupHandler.status.restartButton': 'Перезапустити',
  'tovima.containers.StartupHandler.status.otaUpdateTitle': 'Є оновлення',
  'tovima.containers.StartupHandler.status.otaOptionalUpdateMessage':
    'Вийшло оновлення. Установити його? Застосунок перезапуститься.',
  'tovima.containers.StartupHandler.status.otaOptionalInstallButtonLabel': 'Установити',
  'tovima.containers.StartupHandler.status.otaOptionalIgnoreButtonLabel': 'Нагадати пізніше',
  'tovima.containers.StartupHandler.status.otaMandatoryUpdateMessage':
    'Вийшло обов’язкове оновлення. Застосунок установить його й перезапуститься.',
  'tovima.containers.StartupHandler.status.otaMandatoryContinueButtonLabel': 'Продовжити',

  'tovima.containers.ImprovementIdeaCard.score': '{score, plural, other {Балів: #}}',

  'tovima.containers.QuickActionCard.teskType': 'Швидка дія',
  'tovima.containers.QuickActionCard.inProgressStatus': 'У роботі',
  'tovima.containers.QuickActionCard.completedStatus': 'Завершено',
  'tovima.containers.QuickActionCard.validatedStatus': 'Підтверджено',
  'tovima.containers.QuickActionCard.score': '{score, plural, other {Балів: #}}',

  'tovima.containers.CreateMenu.create_new': 'Створити',
  'tovima.containers.CreateMenu.createQuickAction': 'Швидка дія',
  'tovima.containers.CreateMenu.createImprovementIdea': 'Ідея покращення',
  'tovima.containers.CreateMenu.createChallenge': 'Виклик',
  'tovima.containers.CreateMenu.createRoutine': 'Обхід',

  'tovima.containers.UserMenu.actionSheetContentValidations': 'Підтвердження',
  'tovima.containers.UserMenu.routinesOption': 'Обходи',
  'tovima.containers.UserMenu.findingsToAddressOption': 'Зауваження',
  'tovima.containers.UserMenu.actionSheetContentTeams': 'Мої команди',
  'tovima.containers.UserMenu.actionSheetContentSettings': 'Налаштування',
  'tovima.containers.UserMenu.actionSheetContentHelp': 'Допомога',
  'tovima.containers.UserMenu.logout': 'Вийти',
  'tovima.containers.UserMenu.loggingOut': 'Вихід...',
  'tovima.containers.UserMenu.logoutConfirmationTitle': 'Вийти?',
  'tovima.containers.UserMenu.logoutConfirmationMessage':
    'Не всі дані синхронізовано. Якщо вийти зараз, несинхронізовані дані буде втрачено.',
  'tovima.containers.UserMenu.cancel': 'Скасувати',

  'tovima.containers.TagsScreen.area': 'Дільниця',
  'tovima.containers.TagsScreen.mainAction': 'Зберегти',
  'tovima.containers.TagsScreen.applyButton': 'Застосувати',
  'tovima.containers.TagsScreen.other': 'Інше',
  'tovima.containers.TagsScreen.sites': 'Майданчики',
  'tovima.containers.TagsScreen.product': 'Продукт',
  'tovima.containers.TagsScreen.title': 'Теги',

  'tovima.containers.TeamDetailsScreen.editMembers': 'Змінити',
  'tovima.containers.TeamDetailsScreen.addMembers': 'Додати',
  'tovima.containers.TeamDetailsScreen.teamLeader': 'Керівник',
  'tovima.containers.TeamDetailsScreen.teamMembers': 'Учасники команди',
  'tovima.containers.TeamDetailsScreen.editTeamMembers': 'Склад команди',
  'tovima.containers.TeamDetailsScreen.teamNotFoundTitle': 'Команду не знайдено.',
  'tovima.containers.TeamDetailsScreen.teamNotFoundMessage':
    'Команду, яку ви шукаєте, видалено, її дані недоступні.',
  'tovima.containers.TeamDetailsScreen.team': 'Команда',
  'tovima.containers.TeamDetailsScreen.addTeam': 'Додати учасників',
  'tovima.containers.TeamDetailsScreen.save': 'Зберегти',
  'tovima.containers.TeamDetailsScreen.savingTeam': 'Команда зберігається...',

  'tovima.containers.TeamsListScreen.title': 'Мої команди',
  'tovima.containers.TeamsListScreen.emptyStateTitle': 'Тут поки порожньо',
  'tovima.containers.TeamsListScreen.emptyStateMessage': 'Команд поки немає.',

  'tovima.containers.TeskSettings.challenge': 'Виклик',
  'tovima.containers.TeskSettings.location': 'Розташування',
  'tovima.containers.TeskSettings.name': 'Назва',
  'tovima.containers.TeskSettings.saveAction': 'Зберегти',
  'tovima.containers.TeskSettings.tags': 'Теги',
  'tovima.containers.TeskSettings.title': 'Деталі',
  'tovima.containers.TeskSettings.challengeStarts': 'Почнеться {formattedDate}',
  'tovima.containers.TeskSettings.challengeEnds': 'Завершиться {formattedDate}',
  'tovima.containers.TeskSettings.challengeClosed': 'Завершено {formattedDate}',
  'tovima.containers.TeskSettings.priority': 'Пріоритет',
  'tovima.containers.TeskSettings.priorityLabel': 'Пріоритет',
  'tovima.containers.TeskSettings.low': 'Низький',
  'tovima.containers.TeskSettings.medium': 'Середній',
  'tovima.containers.TeskSettings.high': 'Високий',
  'tovima.containers.TeskSettings.noPriority': 'Без пріоритету',
  'tovima.containers.TeskSettings.createdOn': 'Створено',
  'tovima.containers.TeskSettings.completedOn': 'Завершено',
  'tovima.containers.TeskSettings.validatedBy': 'Хто підтвердив',
  'tovima.containers.TeskSettings.financiallyValidatedBy': 'Хто підтвердив ефект',

  'tovima.containers.TeskSettingsChallenges.mainAction': 'Зберегти',
  'tovima.containers.TeskSettingsChallenges.challengeEnds': 'Завершиться {formattedDate}',
  'tovima.containers.TeskSettingsChallenges.title': 'Виклики',
  'tovima.containers.TeskSettingsChallenges.noChallenge': 'Викликів тут немає.',

  'tovima.containers.ValidateTeskScreen.points': '{points, plural, other {Балів: #}}',
  'tovima.containers.ValidateTeskScreen.viewTesk': 'Відкрити покращення',
  'tovima.containers.ValidateTeskScreen.markNotImplemented': 'Позначити «Не впроваджено»',
  'tovima.containers.ValidateTeskScreen.summary': 'Коротко',
  'tovima.containers.ValidateTeskScreen.problem': 'Проблема',
  'tovima.containers.ValidateTeskScreen.solution': 'Рішення',
  'tovima.containers.ValidateTeskScreen.category': 'Категорія',
  'tovima.containers.ValidateTeskScreen.validate': 'Підтвердити',
  'tovima.containers.ValidateTeskScreen.highlight': 'Відзначити',
  'tovima.containers.ValidateTeskScreen.impacts': 'Ефект',
  'tovima.containers.ValidateTeskScreen.save': 'Зберегти',
  'tovima.containers.ValidateTeskScreen.costReduction': 'Зниження витрат',
  'tovima.containers.ValidateTeskScreen.monthlyRevenue': 'Дохід',
  'tovima.containers.ValidateTeskScreen.investment': 'Інвестиції',
  'tovima.containers.ValidateTeskScreen.validatedBy': 'Підтверджено: {name}',
  'tovima.containers.ValidateTeskScreen.benefits': 'Як ви оцінили користь?',
  'tovima.containers.ValidateTeskScreen.benefits_title': 'Оцінка користі',
  'tovima.containers.ValidateTeskScreen.notImplementedQuestion':
    'Чому це покращення не впроваджено?',
  'tovima.containers.ValidateTeskScreen.finantialValidaitonNotAvailable':
    'Підтвердити ефект можна після того, як наставник підтвердить впровадження.',
  'tovima.containers.ValidateTeskScreen.missingCoachPermissions':
    'Щоб підтвердити або відзначити це покращення, спершу призначте йому наставника.',
  'tovima.containers.ValidateTeskScreen.timeReduction': 'Економія часу',
  'tovima.containers.ValidateTeskScreen.timeReductionLabel': 'Скільки часу заощаджено?',
  'tovima.containers.ValidateTeskScreen.timeInvested': 'Витрати часу',
  'tovima.containers.ValidateTeskScreen.timeInvestedLabel': 'Скільки часу витрачено?',

  'tovima.containers.UploadMediaScreen.title': 'Додати фото',
  'tovima.containers.UploadMediaScreen.description': 'До кожного етапу можна додати лише одне фото',

  'tovima.containers.TesksValidationScreen.title': 'Підтвердження',
  'tovima.containers.TesksValidationScreen.validated': 'Підтверджено',
  'tovima.containers.TesksValidationScreen.completed': 'Завершено',
  'tovima.containers.TesksValidationScreen.viewTesk': 'Відкрити',
  'tovima.containers.TesksValidationScreen.validate': 'Підтвердити',
  'tovima.containers.TesksValidationScreen.emptyStateTitle': 'Покращень немає',
  'tovima.containers.TesksValidationScreen.emptyStateMessage':
    'Немає покращень, які відповідають фільтрам.',
  'tovima.containers.TesksValidationScreen.implemented': 'Впроваджено',
  'tovima.containers.TesksValidationScreen.filtersTitle': 'Фільтри',
  'tovima.containers.TesksValidationScreen.apply': 'Застосувати',
  'tovima.containers.TesksValidationScreen.teskType': 'Тип покращення',
  'tovima.containers.TesksValidationScreen.improvementIdea': 'Ідея покращення',
  'tovima.containers.TesksValidationScreen.quickAction': 'Швидка дія',
  'tovima.containers.TesksValidationScreen.all': 'Усі',
  'tovima.containers.TesksValidationScreen.area': 'Дільниця',
  'tovima.containers.TesksValidationScreen.validation': 'Підтвердження',
  'tovima.containers.TesksValidationScreen.pendingImplementationValidation':
    'Впровадження не підтверджено',
  'tovima.containers.TesksValidationScreen.implementationValidated': 'Впровадження підтверджено',
  'tovima.containers.TesksValidationScreen.pendingFinancialValidation': 'Ефект не підтверджено',
  'tovima.containers.TesksValidationScreen.financiallyValidated': 'Ефект підтверджено',

  'tovima.containers.WelcomeScreen.login': 'Увійти',
  'tovima.containers.WelcomeScreen.learnMore': 'Докладніше',
  'tovima.containers.WelcomeScreen.helpButtonMessage': 'Потрібна допомога?',
  'tovima.containers.WelcomeScreen.slide1.Title': 'Вітаємо в Mendu',
  'tovima.containers.WelcomeScreen.slide1.Message':
    'Ми віримо: добрі ідеї має кожен. Ми допомагаємо людям на робочих місцях розкрити весь свій творчий потенціал.',
  'tovima.containers.WelcomeScreen.slide2.Title': 'Розкрийте потенціал',
  'tovima.containers.WelcomeScreen.slide2.Message':
    'Доля компанії вирішується там, де виконується робота. Mendu розкриває силу людей, які її виконують.',
  'tovima.containers.WelcomeScreen.slide3.Title': 'Прості справи щодня',
  'tovima.containers.WelcomeScreen.slide3.Message':
    'У зручному застосунку Mendu працівники придумують, перевіряють і впроваджують ідеї, з якими компанія працює краще.',

  'tovima.actions.addressFinding.addressFindingError':
    'Не вдалося усунути зауваження. Спробуйте ще раз.\n\nПодробиці: {details}',
  'tovima.actions.addressFinding.fasterTitle': 'Вас випередили',
  'tovima.actions.addressFinding.fasterMessage': 'Цим зауваженням уже займаються.',
  'tovima.actions.addressFinding.unfinishedMessage':
    'Те, що ви зробили з цього зауваження, збережено, але ще не завершено.',
  'tovima.actions.addressFinding.ownTeskMessage':
    'Цим зауваженням уже займаються. Те, що ви з нього зробили, залишається вашим окремим покращенням.',

  'tovima.navigation.TabBar.home': 'Головна',
  'tovima.navigation.TabBar.explorer': 'Огляд',
  'tovima.navigation.TabBar.create': 'Створити',
  'tovima.navigation.TabBar.notifications': 'Сповіщення',
  'tovima.navigation.TabBar.menu': 'Меню',

  'tovima.sagas.fetchSingleQuickAction.teskDeletedTitle': 'Покращення видалено',
  'tovima.sagas.fetchSingleQuickAction.teskDeletedMessage':
    'Схоже, хтось із вашої організації видалив цю швидку дію.',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedTitle': 'Покращення видалено',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedMessage':
    'Схоже, хтось із вашої організації видалив цю ідею покращення.',

  'tovima.sagas.queue.timeoutError': 'Надсилання змін тривало надто довго. Спробуйте ще раз.',

  'tovima.sagas.updateAccount.errorTitle': 'Помилка',
  'tovima.sagas.updateAccount.genericError': 'Щось пішло не так. Спробуйте ще раз.',
  'tovima.sagas.updateProfileImage.errorTitle': 'Помилка',
  'tovima.sagas.updateProfileImage.imageUploadError': 'Не вдалося надіслати фото.',

  'tovima.sagas.fetchSingleChallenge.challengeDeletedTitle': 'Виклик видалено',
  'tovima.sagas.fetchSingleChallenge.challengeDeletedMessage':
    'Схоже, хтось із вашої організації видалив цей виклик.',
  'tovima.queue.routineDeletedTitle': 'Обхід видалено',
  'tovima.queue.routineDeletedMessage': 'Схоже, хтось із вашої організації видалив цей обхід.',
  'tovima.queue.unsentFindings': 'Ці зауваження не вдалося надіслати:\n\n{findings}',
  'tovima.queue.findingDeletedTitle': 'Зауваження видалено',
  'tovima.queue.findingDeletedMessage': 'Схоже, хтось із вашої організації видалив це зауваження.',

  'tovima.containers.TeskCommentsScreen.title': 'Коментарі',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundTitle': 'Тут поки порожньо...',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundText':
    'Коментарів поки немає. Напишіть свій у полі нижче.',
  'tovima.containers.TeskCommentsScreen.offlineTitle': 'Коментарі з’являться, коли буде зв’язок.',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsTitle': 'Помилка',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsMessage':
    'Не вдалося завантажити коментарі. Спробуйте ще раз.',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentTitle': 'Помилка',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentMessage':
    'Не вдалося додати коментар. Спробуйте ще раз.',
  'tovima.containers.TeskCommentsScreen.delete': 'Видалити',
  'tovima.containers.TeskCommentsScreen.cancel': 'Скасувати',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationTitle': 'Видалити коментар?',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationMessage':
    'Ви справді хочете видалити цей коментар? Скасувати це не можна.',

  'tovima.modules.AppState.errorTitle': 'Помилка',
  'tovima.modules.AppState.fetchErrorMessage':
    'Не вдалося завантажити покращення. Спробуйте ще раз.',
  'tovima.modules.AppState.updateErrorMessage': 'Не вдалося оновити покращення. Спробуйте ще раз.',
  'tovima.modules.AppState.deleteErrorMessage': 'Не вдалося видалити покращення. Спробуйте ще раз.',
  'tovima.modules.AppState.deleteChallengeErrorMessage':
    'Не вдалося видалити виклик. Спробуйте ще раз.\n\nПодробиці: {details}',
  'tovima.modules.AppState.deleteChallengeContainTesks':
    'Не можна видалити виклик, у якому вже є покращення.',
  'tovima.modules.AppState.categoriesError': 'Не вдалося завантажити категорії. Спробуйте ще раз.',
  'tovima.modules.AppState.createChallengeError': 'Не вдалося створити виклик',
  'tovima.modules.AppState.deleteCommentErrorMessage':
    'Не вдалося видалити коментар. Спробуйте ще раз.\n\nПодробиці: {details}',
  'tovima.modules.AppState.updateTeamMembersErrorMessage':
    'Не вдалося оновити команду. Спробуйте ще раз.\n\nПодробиці: {details}',

  'tovima.sagas.session.alertTitle': 'Увага',
  'tovima.sagas.session.expiredSession':
    'Час сеансу минув. Увійдіть знову, інакше покращення, створені без інтернету, буде втрачено.',

  'tovima.sagas.register.errorTitle': 'Помилка',
  'tovima.sagas.register.genericError': 'Щось пішло не так. Спробуйте ще раз.',

  'tovima.containers.ShareTeskScreen.title': 'Поділитися',
  'tovima.containers.ShareTeskScreen.searchInputPlaceholder': 'Ім’я або ел. пошта',
  'tovima.containers.ShareTeskScreen.send': 'Надіслати',
  'tovima.containers.ShareTeskScreen.errorTitle': 'Помилка',
  'tovima.containers.ShareTeskScreen.errorMessage':
    'Не вдалося поділитися покращенням. Спробуйте ще раз.',
  'tovima.containers.ShareTeskScreen.commentsInputPlaceholder': 'Додайте коментар',
  'tovima.containers.ShareTeskScreen.invalidCharacterError':
    "Щоб продовжити, видаліть символ '{invalidCharacter}'",

  'tovima.sagas.checkAccountStatus.errorTitle': 'Помилка',
  'tovima.sagas.checkAccountStatus.notRegisteredUser':
    'Вашу ел. пошту не зареєстровано. Зверніться до системного адміністратора.',
  'tovima.sagas.loginWithEmail.errorTitle': 'Помилка',
  'tovima.sagas.loginWithEmail.invalidPasswordError': 'Неправильний пароль або ел. пошта.',
  'tovima.sagas.loginWithEmail.tooManyAttemptsError':
    'Забагато спроб. Спробуйте знову через 10 хвилин.',
  'tovima.sagas.loginWithEmail.genericError': 'Щось пішло не так. Спробуйте ще раз.',
  'tovima.sagas.loginWithGoogle.errorTitle': 'Помилка',
  'tovima.sagas.loginWithGoogle.googlePlayServicesUnavailable':
    'Сервіси Google Play на цьому пристрої недоступні.',
  'tovima.sagas.loginWithGoogle.googleSignInError': 'Вхід через Google не завершено.',
  'tovima.sagas.loginWithSSOI.errorTitle': 'Помилка',
  'tovima.sagas.loginWithSSOI.genericError': 'Щось пішло не так. Спробуйте ще раз.',

  'tovima.sagas.loginWithAzure.errorTitle': 'Помилка',
  'tovima.sagas.loginWithAzure.genericError':
    'Щось пішло не так. Спробуйте ще раз.\n\nПодробиці: {details}',

  'tovima.sagas.fetchTesksForValidations.errorTitle': 'Помилка',
  'tovima.sagas.fetchTesksForValidations.errorMessage':
    'Не вдалося завантажити покращення для підтвердження. Спробуйте ще раз.',
  'tovima.sagas.setTeskValidation.changedTitle': 'Ще не підтверджено',
  'tovima.sagas.setTeskValidation.changedMessage':
    'Тим часом цифри змінилися. Перевірте їх ще раз, перш ніж підтверджувати.',
  'tovima.sagas.setTeskValidation.errorTitle': 'Помилка',
  'tovima.sagas.setTeskValidation.errorDescription':
    'Не вдалося змінити підтвердження. Спробуйте ще раз.\n\nПодробиці: {details}',
  'tovima.sagas.setTeskHighlight.errorTitle': 'Помилка',
  'tovima.sagas.setTeskHighlight.errorDescription':
    'Не вдалося змінити відзнаку цього покращення.\n\nПодробиці: {details}',

  'tovima.services.openSupport.title': 'Недоступно',
  'tovima.services.openSupport.message': 'Ця версія застосунку не має зв’язку з підтримкою.',
  'tovima.services.openSupport.connecting': 'З’єднання з підтримкою...',
  'tovima.services.openSupport.unreachable':
    'Не вдається зв’язатися з підтримкою. Можливо, з’єднання слабке або щось його блокує. Спробуйте ще раз пізніше.',
  'tovima.utils.runIfOnline.unavailableTitle': 'Недоступно',
  'tovima.utils.runIfOnline.unavailableMessage':
    'В офлайн-режимі ця дія недоступна.\nПідключіть телефон до інтернету й спробуйте ще раз.',
  'tovima.utils.runIfSynced.sendingChanges': 'Зміни надсилаються...',
  'tovima.utils.runIfSynced.notSyncedTitle': 'Недоступно',
  'tovima.utils.runIfSynced.notSyncedMessage':
    'Спершу потрібно надіслати ваші дані.\n\nПідключіть телефон до інтернету й спробуйте ще раз.',
  'tovima.utils.runIfSynced.notSyncedOnlineMessage': 'Спершу потрібно надіслати ваші дані.',

  'tovima.services.leftSignInWindow.title': 'Вхід перервано',
  'tovima.services.leftSignInWindow.message': 'Закрийте це вікно й увійдіть ще раз.',
  'tovima.services.signInWindow.title': 'Вхід',
  'tovima.services.signInWindow.message': 'Вхід продовжиться в новому вікні.',
  'tovima.services.signInWindow.open': 'Продовжити',

  'tovima.sagas.network.alertTitle': 'Увага',
  'tovima.sagas.network.expiredSession': 'Час сеансу минув. Увійдіть знову.',
  'tovima.sagas.network.okButton': 'Гаразд',
  'tovima.sagas.network.unreachable': 'Сервер недоступний.',

  'tovima.state.persistence.noRoomTitle': 'Зміни не збережено',
  'tovima.state.persistence.noRoomMessage':
    'Останні зміни не вдалося зберегти на цьому пристрої: імовірно, на ньому закінчилося місце. Звільніть місце й доти не закривайте застосунок.',
  'tovima.state.persistence.lossTitle': 'Не вдалося прочитати збережені дані',
  'tovima.state.persistence.lossMessage':
    'Частина даних, збережених на цьому пристрої, не відкривається. Їх відкладено, а не видалено. Перевірте, чи на місці ваші останні зміни.',

  'tovima.categories.waste': 'Втрати',
  'tovima.categories.quality': 'Якість',
  'tovima.categories.cost': 'Витрати',
  'tovima.categories.efficiency_or_time': 'Ефективність / час',
  'tovima.categories.work_environment': 'Умови праці',
  'tovima.categories.employee_engagement': 'Залученість працівників',
  'tovima.categories.health_and_safety': 'Охорона праці та здоров’я',
  'tovima.categories.sustainability': 'Сталий розвиток',
  'tovima.categories.customer_service': 'Обслуговування клієнтів',
  'tovima.categories.revenue_and_sales': 'Дохід і продажі',
  'tovima.categories.new_product': 'Новий продукт',
  'tovima.categories.other': 'Інше',
  'tovima.categories.security': 'Безпека',
  'tovima.categories.behavioral_based_safety': 'Безпечна поведінка',
  'tovima.situationTypes.5s': '5S',
  'tovima.situationTypes.5s__sort': 'Зайві речі (сортування)',
  'tovima.situationTypes.5s__set_in_order': 'Речі не на місці (порядок)',
  'tovima.situationTypes.5s__scrub': 'Брудно (прибирання)',
  'tovima.situationTypes.5s__standardize': 'Немає стандарту (стандартизація)',
  'tovima.situationTypes.5s__sustain': 'Стандарт порушено (самодисципліна)',
  'tovima.situationTypes.safety_hazard': 'Небезпека',
  'tovima.situationTypes.safety_hazard__minor': 'Низький ризик (незначний)',
  'tovima.situationTypes.safety_hazard__normal': 'Середній ризик (звичайний)',
  'tovima.situationTypes.safety_hazard__critical': 'Високий ризик (критичний)',
  'tovima.situationTypes.safety_hazard__safety_preventive_action': 'Профілактичний захід',
  'tovima.situationTypes.equipment_abnormality': 'Відхилення в роботі обладнання',
  'tovima.situationTypes.equipment_abnormality__minor_flaw': 'Дрібна несправність',
  'tovima.situationTypes.equipment_abnormality__unfulfilled_basic_condition':
    'Не виконано базову умову',
  'tovima.situationTypes.equipment_abnormality__inaccessible_place': 'Важкодоступне місце',
  'tovima.situationTypes.equipment_abnormality__contamination_source': 'Джерело забруднення',
  'tovima.situationTypes.equipment_abnormality__quality_defect': 'Дефект якості',
  'tovima.situationTypes.equipment_abnormality__unnecessary_equipment': 'Зайве обладнання',
  'tovima.situationTypes.equipment_abnormality__unsafe_place': 'Небезпечні умови або дії',
  'tovima.situationTypes.operations': 'Виробництво',
  'tovima.situationTypes.operations__lessons_learned': 'Засвоєні уроки',
  'tovima.situationTypes.operations__quality_near_miss': 'Вчасно помічений брак',
  'tovima.situationTypes.quality_defects': 'Дефекти якості',
  'tovima.situationTypes.quality_defects__appearance': 'Зовнішній вигляд',
  'tovima.situationTypes.quality_defects__function': 'Не працює',
  'tovima.situationTypes.quality_defects__loose': 'Погано закріплено',
  'tovima.situationTypes.quality_defects__missing': 'Бракує деталі',
  'tovima.situationTypes.quality_defects__mutilation': 'Пошкодження',
  'tovima.situationTypes.quality_defects__noise': 'Шум',
  'tovima.situationTypes.quality_defects__wrong_option_seat': 'Не той варіант сидіння',
  'tovima.situationTypes.quality_defects__wrong_part': 'Не та деталь',
  'tovima.routineDefinitionTypes.5s_audit': 'Аудит 5S',
  'tovima.routineDefinitionTypes.maintenance': 'Техобслуговування',
  'tovima.routineDefinitionTypes.gemba': 'Гемба',
  'tovima.routineDefinitionTypes.quality_control': 'Контроль якості',
  'tovima.routineDefinitionTypes.communication': 'Комунікація',
  'tovima.routineDefinitionFrequencies.daily': 'Щодня',
  'tovima.routineDefinitionFrequencies.weekly': 'Щотижня',
  'tovima.routineDefinitionFrequencies.monthly': 'Щомісяця',

  'tovima.routineDefinitions.LegacyRoutine.name': 'Старі обходи',
  'tovima.routineDefinitions.LegacyRoutine.description':
    'У цьому розділі зібрано всі обходи й зауваження з березня до червня 2021 року, коли обходи працювали в альфа-версії.\n\nЯкщо маєте запитання, зв’яжіться з нами.',

  'tovima.urls.termsOfService.termsOfServiceURL': '{website}/terms-of-service/',
  'tovima.urls.privacyPolicy.privacyPolicyURL': '{website}/privacy-policy',

  'tovima.shared.apply': 'Застосувати',
  'tovima.shared.assignees': 'Виконавці',
  'tovima.shared.cancel': 'Скасувати',
  'tovima.shared.categories': 'Категорії',
  'tovima.shared.close': 'Закрити',
  'tovima.shared.description': 'Опис',
  'tovima.shared.delete': 'Видалити',
  'tovima.shared.edit': 'Змінити',
  'tovima.shared.error': 'Помилка',
  'tovima.shared.evidence': 'Фото',
  'tovima.shared.location': 'Розташування',
  'tovima.shared.next': 'Далі',
  'tovima.shared.notes': 'Нотатки',
  'tovima.shared.save': 'Зберегти',
  'tovima.shared.search': 'Пошук',
  'tovima.shared.start': 'Почати',
  'tovima.shared.tags': 'Теги',
  'tovima.shared.team': 'Команда',
  'tovima.shared.translate': 'Перекласти',
  'tovima.shared.translated': 'Показати оригінал',
  'tovima.sagas.translations.errorMessage': 'Не вдалося перекласти текст. Спробуйте ще раз.',
  'tovima.shared.translatingComment': 'Коментар перекладається',
  'tovima.shared.loadingComment': 'Коментар завантажується...',
  'tovima.shared.languages.en': 'англійська',
  'tovima.shared.languages.es': 'іспанська',
  'tovima.shared.languages.de': 'німецька',
  'tovima.shared.languages.fr': 'французька',
  'tovima.shared.languages.it': 'італійська',
  'tovima.shared.languages.ja': 'японська',
  'tovima.shared.languages.ko': 'корейська',
  'tovima.shared.languages.pt': 'португальська',
  'tovima.shared.languages.ru': 'російська',
  'tovima.shared.languages.tr': 'турецька',
  'tovima.shared.languages.uk': 'українська',
  'tovima.shared.languages.ar': 'арабська',
  'tovima.shared.languages.eu': 'баскська',
  'tovima.shared.languages.la': 'латинська',
  'tovima.shared.languages.af': 'африкаанс',
  'tovima.shared.languages.bg': 'болгарська',
  'tovima.shared.languages.ca': 'каталонська',
  'tovima.shared.languages.cs': 'чеська',
  'tovima.shared.languages.cy': 'валлійська',
  'tovima.shared.languages.da': 'данська',
  'tovima.shared.languages.el': 'грецька',
  'tovima.shared.languages.et': 'естонська',
  'tovima.shared.languages.fa': 'перська',
  'tovima.shared.languages.fi': 'фінська',
  'tovima.shared.languages.he': 'іврит',
  'tovima.shared.languages.hr': 'хорватська',
  'tovima.shared.languages.hu': 'угорська',
  'tovima.shared.languages.id': 'індонезійська',
  'tovima.shared.languages.is': 'ісландська',
  'tovima.shared.languages.km': 'кхмерська',
  'tovima.shared.languages.lt': 'литовська',
  'tovima.shared.languages.lv': 'латиська',
  'tovima.shared.languages.mn': 'монгольська',
  'tovima.shared.languages.nb': 'норвезька',
  'tovima.shared.languages.nl': 'нідерландська',
  'tovima.shared.languages.nn': 'норвезька',
  'tovima.shared.languages.pl': 'польська',
  'tovima.shared.languages.ro': 'румунська',
  'tovima.shared.languages.sk': 'словацька',
  'tovima.shared.languages.sl': 'словенська',
  'tovima.shared.languages.sr': 'сербська',
  'tovima.shared.languages.sv': 'шведська',
  'tovima.shared.languages.th': 'тайська',
  'tovima.shared.languages.vi': 'в’єтнамська',
  'tovima.shared.languages.zh': 'китайська',
  'tovima.shared.teskTypes.quickAction': 'Швидка дія',
  'tovima.shared.teskTypes.improvementIdea': 'Ідея покращення',
  'tovima.shared.routines.address': 'Усунути',
  'tovima.shared.routines.assignedToYou': 'Призначено вам',
  'tovima.shared.routines.findingDueDate': 'Термін: {formattedDate}',
  'tovima.shared.routines.findings': 'Заува\u00adження',
  'tovima.shared.routines.executions': 'Історія',
  'tovima.shared.routines.noDueDate': 'Без терміну',
  'tovima.shared.routines.notAssigned': 'Не призначено',
  'tovima.shared.routines.noFindings': 'Зауважень немає',
  'tovima.shared.routines.noExecutions': 'Ще не проводили',
  'tovima.shared.routines.totalCompletedFindings':
    'Усунено {totalCompletedFindings} з {totalFindings, plural, one {# зауваження} other {# зауважень}}',
  'tovima.shared.status.completed': 'Завершено',
  'tovima.shared.status.failed': 'Здобуто досвід',
  'tovima.shared.status.implemented': 'Завершено',
  'tovima.shared.status.inProgress': 'У роботі',
  'tovima.shared.status.learned': 'Здобуто досвід',
  'tovima.shared.status.notImplemented': 'Не впроваджено',
  'tovima.shared.status.unknown': 'Статус невідомий',
  'tovima.shared.status.validated': 'Підтверджено',
  'tovima.shared.timeUnits.weeks':
    '{value, select, null{тижні} other{{value, plural, other{# тиж.}}}}{isMonthly, select, true{ / міс.} false{}}',
  'tovima.shared.timeUnits.days':
    '{value, select, null{дні} other{{value, plural, other{# дн.}}}}{isMonthly, select, true{ / міс.} false{}}',
  'tovima.shared.timeUnits.hours':
    '{value, select, null{години} other{{value, plural, other{# год}}}}{isMonthly, select, true{ / міс.} false{}}',
  'tovima.shared.timeUnits.minutes':
    '{value, select, null{хвилини} other{{value, plural, other{# хв}}}}{isMonthly, select, true{ / міс.} false{}}',
});
