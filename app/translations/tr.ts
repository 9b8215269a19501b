/*
 * Supplies the app's Turkish interface text as one flat map from message id to string, passed
 * through messageCatalog and exported as the default. The ids are dotted strings that mostly name
 * the component, container, saga or shared group that the text belongs to, so identical wording
 * such as "Kaydet" is repeated under separate ids and can be changed for one place alone. Values
 * are plain text or ICU MessageFormat patterns, whose named arguments have to be supplied when the
 * message is formatted. Nothing here holds state or depends on the order of the entries.
 */
import { messageCatalog } from 'app/utils/messages';

/**
 * Ids and argument names are matched by exact spelling, so keep odd ones such as CommentCoposer
 * and translate only the text around the arguments. Turkish nouns stay singular after a number,
 * which is why many plurals need just the "other" branch: totalMatches 3 gives "3 benzer
 * İyileştirme Fikri". Where wording differs for one, a "one" branch is added: in
 * LocationScreen.attributesCounter, attributesCount 1 shows the name alone, while 3 with
 * attributesCountMinusOne 2 appends " ve 2 tane daha". The timeUnits patterns chain two selects:
 * hours with value 5 and isMonthly true reads "5 saat / ay", and the null branch leaves the bare
 * unit.
 */
export default messageCatalog({
  'tovima.components.Chip.remove': 'Kaldır: {value}',

  'tovima.components.CommentCoposer.invalidCharacterError':
    "Devam etmek için '{invalidCharacter}' karakterini silin",
  'tovima.components.CommentCoposer.addCommentTextInputPlaceholder':
    'Yorum ekleyin. Bir iş arkadaşınızı etiketlemek için “@” yazıp adını seçin.',
  'tovima.components.CommentCoposer.missingAccountOption':
    'Kişiyi bulamadınız mı? Daha fazla bilgi',

  'tovima.containers.ChallengeCommentsList.notAvailableOffline':
    'Çevrimdışıyken yorum yazamazsınız.',

  'tovima.components.ComposerBar.send': 'Gönder',

  'tovima.components.DatePicker.doneLabel': 'Tamam',

  'tovima.components.DueDatePicker.clear': 'Son tarihi kaldır',
  'tovima.components.DueDatePicker.dueDate': 'Son tarih',
  'tovima.components.DueDatePicker.expirationTime': 'Saat',

  'tovima.components.EditTeskStepProperty.invalidCharacterError':
    "Devam etmek için '{invalidCharacter}' karakterini silin",
  'tovima.components.EditTeskStepProperty.matMatches': '+9',
  'tovima.components.EditTeskStepProperty.addImage': 'Fotoğraf ekle',
  'tovima.components.EditTeskStepProperty.similarItems':
    '{totalMatches, plural, other {# benzer İyileştirme Fikri}}',

  'tovima.components.FindingAddressAlert.quickActionMessage':
    'Bu bulguyu çözüldü olarak işaretlediğinizde, öğrendikleriniz kaybolmasın diye bir Hızlı Eylem oluşturacağız.',
  'tovima.components.FindingAddressAlert.improvementIdeaMessage':
    'Bu bulguyu çözmek için bir İyileştirme Fikri oluşturacak ve size adım adım yol göstereceğiz.',

  'tovima.components.FindingItem.noDueDate': 'Son tarih yok',
  'tovima.components.FindingItem.findingDueDate': 'Son tarih: {formattedDate}',
  'tovima.components.FindingItem.notAssigned': 'Atanmadı',
  'tovima.components.FindingItem.assignedToYou': 'Size atandı',

  'tovima.components.Header.back': 'Geri',
  'tovima.components.Header.filters': 'Filtreler',
  'tovima.components.Header.options': 'Seçenekler',
  'tovima.components.Header.refresh': 'Yenile',

  'tovima.containers.TezkViewScreen.owner': 'Sahibi',
  'tovima.containers.TezkViewScreen.coach': 'Koç',
  'tovima.containers.TezkViewScreen.collaborator': 'Takım arkadaşı',
  'tovima.containers.TezkViewScreen.addTeam': 'Takım ekle',

  'tovima.components.ItemHeader.menu': 'Menü',

  'tovima.components.MediaStrip.add': 'Fotoğraf ekle',
  'tovima.components.MediaStrip.photo': 'Fotoğraf {number}',

  'tovima.components.NotFoundComponent.title': 'Gösterilecek içerik yok',
  'tovima.components.NotFoundComponent.content': 'Aradığınız içerik kaldırılmış',

  'tovima.components.PhotoEditor.done': 'Tamam',
  'tovima.components.PhotoEditor.freeShape': 'Serbest',
  'tovima.components.PhotoEditor.mirror': 'Yansıt',
  'tovima.components.PhotoEditor.reset': 'Sıfırla',
  'tovima.components.PhotoEditor.turn': 'Döndür',
  'tovima.components.PhotoEditor.draw': 'Çiz',
  'tovima.components.PhotoEditor.undo': 'Geri al',
  'tovima.components.PhotoEditor.red': 'Kırmızı',
  'tovima.components.PhotoEditor.yellow': 'Sarı',
  'tovima.components.PhotoEditor.blue': 'Mavi',
  'tovima.components.PhotoEditor.white': 'Beyaz',
  'tovima.components.PhotoEditor.black': 'Siyah',

  'tovima.components.Picker.doneLabel': 'Tamam',
  'tovima.components.Picker.placeholder': 'Seçin...',

  'tovima.components.RefreshButton.refresh': 'Yenile',

  'tovima.components.RoutineItem.creationDateLabel': 'Başladı: {humanizedDate}',
  'tovima.components.RoutineItem.completionDateLabel': 'Tamamlandı: {humanizedDate}',
  'tovima.components.RoutineItem.noTypeLabel': 'türü yok',

  'tovima.components.SearchBar.clear': 'Aramayı temizle',
  'tovima.components.SearchBar.filters': 'Filtreler',

  'tovima.containers.SyncStatusBadge.errorTitle': 'Bir şeyler ters gitti',
  'tovima.containers.SyncStatusBadge.errorMessage':
    'Eşitleme sırasında bir hata oluştu.\n\nAyrıntılar: {details}',
  'tovima.containers.SyncStatusBadge.goesOnMessage':
    'Uygulama kendiliğinden denemeye devam ediyor.',
  'tovima.containers.SyncStatusBadge.retryButton': 'Tekrar dene',
  'tovima.containers.SyncStatusBadge.cancelButton': 'İptal',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationTitle': 'Çevrimdışı içerik',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationMessage':
    'İnternet bağlantısı olmadığı için bu içerik cihazınıza kaydedildi.\n\nBağlantı düzelir düzelmez yüklenecek; o zaman takımınızla paylaşabilirsiniz.',

  'tovima.containers.TeamListScreen.TeamListItem.members': '{number, plural, other {# üye}}',
  'tovima.containers.TeamListScreen.TeamListItem.leader': 'Lider',

  'tovima.components.TeskFeedCard.like': 'Beğen, {total}',
  'tovima.components.TeskFeedCard.comments': 'Yorumlar, {total}',
  'tovima.components.TeskFeedCard.share': 'Paylaş, {total}',

  'tovima.components.NotLoaded.title': 'Yüklenemedi',
  'tovima.components.NotLoaded.offline': 'Lütfen telefonunuzu internete bağlayıp tekrar deneyin.',
  'tovima.components.NotLoaded.retry': 'Tekrar dene',
  'tovima.components.TeskOfflineState.title': 'Tesk içeriği yüklenemiyor',
  'tovima.components.TeskOfflineState.message':
    'Bağlantı zayıf ya da yok.\nLütfen daha sonra tekrar deneyin.',

  'tovima.components.TranslatedContentIndicator.translatedTitle': '{language}',

  'tovima.components.commentCard.translateComment': 'Yorumu çevir',
  'tovima.components.commentCard.seeOriginal': 'Orijinalini gör ( {lang} )',
  'tovima.components.commentCard.replyButton': 'yanıtla',

  'tovima.hocs.withDiscardChangesConfirmation.discardChanges': 'Değişikliklerden vazgeç',
  'tovima.hocs.withDiscardChangesConfirmation.discardMessage':
    'Son değişiklikleriniz kaybolacak. Bu işlem geri alınamaz.',
  'tovima.hocs.withDiscardChangesConfirmation.saveChangesOptions': 'Kaydet ve kapat',

  'tovima.hocs.withImagePicking.errorTitle': 'Fotoğraf çekilemedi',
  'tovima.hocs.withImagePicking.errorMessage': 'Lütfen tekrar deneyin.',
  'tovima.hocs.withImagePicking.errorPickingImageTitle': 'Galeriden fotoğraf seçilemedi',
  'tovima.hocs.withImagePicking.errorPickingImageMessage': 'Ayrıntılar: {errorMessage}',
  'tovima.hocs.withImagePicking.deleteConfirmationTitle': 'Fotoğraf silinsin mi?',
  'tovima.hocs.withImagePicking.deleteConfirmationMessage':
    'Bu fotoğrafı silmek istediğinizden emin misiniz?',
  'tovima.hocs.withImagePicking.deleteButton': 'Sil',
  'tovima.hocs.withImagePicking.cancelButton': 'İptal',

  'tovima.hocs.withImagesManagement.errorTitle': 'Fotoğraf çekilemedi',
  'tovima.hocs.withImagesManagement.errorMessage': 'Lütfen tekrar deneyin.',
  'tovima.hocs.withImagesManagement.errorPickingImageTitle': 'Galeriden fotoğraf seçilemedi',
  'tovima.hocs.withImagesManagement.errorPickingImageMessage': 'Ayrıntılar: {errorMessage}',
  'tovima.hocs.withImagesManagement.errorImageSizeMessage':
    'Seçtiğiniz fotoğraf çok büyük (en fazla {maxImageSize} MB).\nLütfen başka bir fotoğraf seçin.',
  'tovima.hocs.withImagesManagement.deleteConfirmationTitle': 'Fotoğraf silinsin mi?',
  'tovima.hocs.withImagesManagement.deleteConfirmationMessage':
    'Bu fotoğrafı silmek istediğinizden emin misiniz?',
  'tovima.hocs.withImagesManagement.deleteButton': 'Sil',
  'tovima.hocs.withImagesManagement.cancelButton': 'İptal',
  'tovima.hocs.withImagesManagement.takePhoto': 'Fotoğraf çek',
  'tovima.hocs.withImagesManagement.selectFromGallery': 'Galeriden seç',

  'tovima.containers.AccountLocation.businessUnitLabel': 'İş ünitesi',
  'tovima.containers.AccountLocation.countryLabel': 'ülke',
  'tovima.containers.AccountLocation.siteLabel': 'yer',
  'tovima.containers.AccountLocation.continueButton': 'Devam et',

  'tovima.containers.AccountSelector.noResults': 'Kimse bulunamadı',
  'tovima.containers.AccountSelector.searchTermNoResult':
    'Üzgünüz, “ {searchInputText} ” için sonuç bulunamadı.',
  'tovima.containers.AccountSelector.inactiveUsersMessage':
    'Seçtiğiniz kişiler arasında Mendu hesabını henüz etkinleştirmemiş olanlar var. Onları katılmaya davet edin.',
  'tovima.containers.AccountSelector.inactiveUsersTitle': 'Aktif olmayan kişiler: ',
  'tovima.containers.AccountSelector.inactiveUsersActionClose': 'Kapat',
  'tovima.containers.AccountSelector.teamBannnerMessage':
    '"{teamName}" takımının üyeleri gösteriliyor. Başka birini arıyorsanız yukarıdaki arama çubuğunu kullanın.',

  'tovima.containers.AddTeskTeam.coach': 'Koç',
  'tovima.containers.AddTeskTeam.collaborator': 'Takım arkadaşı',
  'tovima.containers.AddTeskTeam.title': 'Takım',
  'tovima.containers.AddTeskTeam.mainAction': 'Kaydet',
  'tovima.containers.AddTeskTeam.searchInputPlaceholder': 'Ad veya e-posta',
  'tovima.containers.AddTeskTeam.coachLoadBalance':
    'Koçluk {currentLoad} {maxLoad, plural, =0 {tesks} one {of # tesk} other {of # tesks}}',
  'tovima.containers.AddTeskTeam.collaboratorLimitMessage':
    'En fazla 5 takım arkadaşı ekleyebilirsiniz',
  'tovima.containers.AddTeskTeam.noResults': 'Kimse bulunamadı',
  'tovima.containers.AddTeskTeam.searchTermNoResult':
    'Üzgünüz, “ {searchTerm} ” için sonuç bulunamadı.',
  'tovima.containers.AddTeskTeam.inactiveUsersMessage':
    'Seçtiğiniz kişiler arasında Mendu hesabını henüz etkinleştirmemiş olanlar var. Onları katılmaya davet edin.',
  'tovima.containers.AddTeskTeam.inactiveUsersTitle': 'Aktif olmayan kişiler: ',
  'tovima.containers.AddTeskTeam.inactiveUsersActionClose': 'Kapat',
  'tovima.containers.AddTeskTeam.showingTeamMembersMessage':
    'Bu listede önce takım üyeleriniz gösteriliyor. Başka birini eklemek için adını arama çubuğuna yazın.',
  'tovima.containers.AddTeskTeam.showingTeamMembersActionClose': 'Tamam',

  'tovima.containers.Camera.errorTakingPhotoTitle': 'Fotoğraf çekilemedi',
  'tovima.containers.Camera.tryAgainMessage': 'Lütfen tekrar deneyin.',
  'tovima.containers.Camera.errorPermissionTitle':
    'Fotoğraf çekip kaydetmek için izninize ihtiyacımız var',
  'tovima.containers.Camera.flash':
    'Flaş: {flashMode, select, on {açık} off {kapalı} other {otomatik}}',
  'tovima.containers.Camera.switchCamera': 'Kamerayı değiştir',

  'tovima.containers.ChallengeFormScreen.createTitle': 'Yeni meydan okuma',
  'tovima.containers.ChallengeFormScreen.create': 'Oluştur',
  'tovima.containers.ChallengeFormScreen.editTitle': 'Meydan okuma',
  'tovima.containers.ChallengeFormScreen.edit': 'Güncelle',
  'tovima.containers.ChallengeFormScreen.save': 'Kaydet',
  'tovima.containers.ChallengeFormScreen.attributes': 'Konum',
  'tovima.containers.ChallengeFormScreen.tags': 'Etiketler',
  'tovima.containers.ChallengeFormScreen.challengeName': 'Ad*',
  'tovima.containers.ChallengeFormScreen.category': 'Kategori',
  'tovima.containers.ChallengeFormScreen.objective': 'Amaç',
  'tovima.containers.ChallengeFormScreen.kpi': 'KPI',
  'tovima.containers.ChallengeFormScreen.startDate': 'Başlangıç tarihi',
  'tovima.containers.ChallengeFormScreen.finishDate': 'Bitiş tarihi*',
  'tovima.containers.ChallengeFormScreen.description': 'açıklama',
  'tovima.containers.ChallengeFormScreen.addRewards': 'Ödül ekle',
  'tovima.containers.ChallengeFormScreen.rewards': 'Ödüller',
  'tovima.containers.ChallengeFormScreen.attributesCounter':
    '{attributeName} {attributesCount, plural, one {} other {and {attributesCountMinusOne} more}}',
  'tovima.containers.ChallengeFormScreen.creatingChallenge': 'Meydan okumanız oluşturuluyor',
  'tovima.containers.ChallengeFormScreen.updatingChallenge': 'Meydan okumanız güncelleniyor',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesText1':
    'Henüz bir amaç eklenmemiş. Web uygulamasında, kuruluşunuzun ayarlarından ekleyebilirsiniz.',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesLabelText': 'Amaç',
  'tovima.containers.ChallengeFormScreen.invalidCharacterError':
    "Devam etmek için '{invalidCharacter}' karakterini silin",

  'tovima.containers.ChallengeSettingsLocation.applyButton': 'Uygula',

  'tovima.containers.ChallengeSettingsTags.applyButton': 'Uygula',

  'tovima.containers.ChallengeCommentsList.noCommentsFoundTitle': 'Bu meydan okumada yorum yok',

  'tovima.containers.ChallengeInfo.status.active': 'Aktif',
  'tovima.containers.ChallengeInfo.status.startsSoon': 'Yakında başlıyor',
  'tovima.containers.ChallengeInfo.status.closed': 'Kapandı',
  'tovima.containers.ChallengeInfo.startDate': 'Başlangıç tarihi',
  'tovima.containers.ChallengeInfo.finishDate': 'Bitiş tarihi',
  'tovima.containers.ChallengeInfo.description': 'açıklama',
  'tovima.containers.ChallengeInfo.owner': 'Sahibi',
  'tovima.containers.ChallengeInfo.kpi': 'KPI',
  'tovima.containers.ChallengeInfo.category': 'Kategori',
  'tovima.containers.ChallengeInfo.objective': 'Amaç',
  'tovima.containers.ChallengeInfo.location': 'Konum',
  'tovima.containers.ChallengeInfo.tags': 'Etiketler',
  'tovima.containers.ChallengeInfo.rewards': 'Ödüller',

  'tovima.containers.ChallengesTeskList.emptyStateTitle': 'Bu meydan okumada Tesk yok',

  'tovima.containers.ChallengeViewScreen.edit': 'Düzenle',
  'tovima.containers.ChallengeViewScreen.tesks': 'Teskler',
  'tovima.containers.ChallengeViewScreen.comments': 'Yorumlar',
  'tovima.containers.ChallengeViewScreen.info': 'Bilgi',
  'tovima.containers.ChallengeViewScreen.delete': 'Silmek',
  'tovima.containers.ChallengeViewScreen.cancel': 'İptal',
  'tovima.containers.ChallengeViewScreen.addNewTesk': 'Yeni Tesk ekle',
  'tovima.containers.ChallengeViewScreen.isDeleting': 'Meydan okumanız siliniyor',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationTitle': 'Meydan okuma silinsin mi?',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationMessage':
    'Bu meydan okumayı silmek istediğinizden emin misiniz?',
  'tovima.containers.ChallengeViewScreen.noChallenge': 'Burada zorluk yok.',
  'tovima.containers.ChallengeViewScreen.challengeHasBeenRemoved':
    'Aradığınız meydan okuma kaldırılmış.',

  'tovima.containers.ConfirmAccountLocationScreen.headerTitle':
    'Mendu ile devam etmek için lütfen konumunuzu onaylayın',
  'tovima.containers.ConfirmAccountLocationScreen.logout': 'Çıkış yap',

  'tovima.containers.ConnectivityIndicator.offlineTitle': 'Çevrimdışı',

  'tovima.containers.CreateImprovementIdeaScreen.title': 'Yeni İyileştirme Fikri',
  'tovima.containers.CreateImprovementIdeaScreen.createButton': 'Oluştur',
  'tovima.containers.CreateImprovementIdeaScreen.placeholder': 'İyileştirme Fikrinizin başlığı',

  'tovima.containers.CreateQuickAction.title': 'Yeni Hızlı Eylem',
  'tovima.containers.CreateQuickAction.createButton': 'Oluştur',
  'tovima.containers.CreateTesk.titleMissing': 'Başlık eksik.',
  'tovima.containers.CreateQuickAction.placeholder': 'Hızlı Eyleminizin başlığı',

  'tovima.components.InputFinancial.status.monthlyLabel': '/ ay',

  'tovima.containers.ProfileLocationsScreen.applyButton': 'Uygula',

  'tovima.Profile.EditPersonalInformation.title': 'Kişisel bilgiler',
  'tovima.Profile.EditPersonalInformation.save': 'Kaydet',
  'tovima.Profile.EditPersonalInformation.firstNameLabel': 'Ad',
  'tovima.Profile.EditPersonalInformation.firstNamePlaceholder': 'Mehmet',
  'tovima.Profile.EditPersonalInformation.lastNameLabel': 'Soyad',
  'tovima.Profile.EditPersonalInformation.lastNamePlaceholder': 'Yılmaz',
  'tovima.Profile.EditPersonalInformation.nicknameLabel': 'Takma ad',
  'tovima.Profile.EditPersonalInformation.nicknamePlaceholder': 'Memo',
  'tovima.Profile.EditPersonalInformation.emailLabel': 'E-posta',
  'tovima.Profile.EditPersonalInformation.jobPositionLabel': 'Görev',
  'tovima.Profile.EditPersonalInformation.jobPositionPlaceholder': 'Montaj ustabaşı',
  'tovima.Profile.EditPersonalInformation.employeIdLabel': 'Sicil no',
  'tovima.Profile.EditPersonalInformation.employeeIdPlaceholder': '153682',
  'tovima.Profile.EditPersonalInformation.locationLabel': 'Konum',
  'tovima.Profile.EditPersonalInformation.tagsLabel': 'Etiketler',
  'tovima.Profile.EditPersonalInformation.requiredField': 'Bu alan zorunludur.',
  'tovima.Profile.EditPersonalInformation.invalidCharacterError':
    "Devam etmek için '{invalidCharacter}' karakterini silin",

  'tovima.containers.ProfileTags.applyButton': 'Uygula',

  'tovima.containers.Profile.EditSkills.editSkills': 'Becerileri düzenle',
  'tovima.containers.Profile.EditSkills.save': 'Kaydet',
  'tovima.containers.Profile.EditSkills.addANewSkill': 'Yeni beceri ekleyin',
  'tovima.containers.Profile.EditSkills.addButton': 'Ekle',
  'tovima.containers.Profile.EditSkills.skillAlreadyExists': 'Bu beceri zaten var',
  'tovima.containers.Profile.EditSkills.invalidCharacterError':
    "Devam etmek için '{invalidCharacter}' karakterini silin",

  'tovima.components.EditTextProperty.invalidCharacterError':
    "Devam etmek için '{invalidCharacter}' karakterini silin",

  'tovima.containers.TeskCard.challengeStarts': 'Başlangıç: {formattedDate}',
  'tovima.containers.TeskCard.challengeEnds': 'Bitiş: {formattedDate}',
  'tovima.containers.TeskCard.challengeClosed': 'Kapandı: {formattedDate}',
  'tovima.containers.TeskCard.tesk': '{tesksQty, plural, other {# tesk}}',

  'tovima.containers.ExplorerScreen.tesksTabTitle': 'Teskler',
  'tovima.containers.ExplorerScreen.challengesTabTitle': 'Meydan okumalar',
  'tovima.containers.ExplorerScreen.usersTabTitle': 'Kişiler',

  'tovima.containers.ExplorerScreen.ListEmptyState.title': 'Henüz gösterilecek bir şey yok',
  'tovima.containers.ExplorerScreen.ListEmptyState.message':
    'Bir Tesk oluşturarak ya da bir meydan okumaya katılarak başlayın',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchTitle': 'Üzgünüz, sonuç bulunamadı',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchMessage':
    'Başka kelimelerle aramayı deneyin',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineTitle': 'Üzgünüz, sonuç bulunamadı',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineMessage':
    'Cihazdaki verilerde sonuç bulunamadı.\nLütfen telefonunuzu internete bağlayıp tekrar deneyin.',

  'tovima.containers.FilterTeskScreen.filtersTabTitle': 'Filtreler',
  'tovima.containers.FilterTeskScreen.groupsTabTitle': 'Gruplar',
  'tovima.containers.FilterTeskScreen.header.apply': 'Uygula',

  'tovima.containers.FilterTeskScreen.GroupRow.details': 'Ayrıntılar: {title}',

  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateTitle': 'Burada bir şey yok...',
  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateText': 'Gösterilecek grup yok',
  'tovima.containers.FilterTeskScreen.GroupsTab.alreadySelectedFilter':
    'Bir grup seçerseniz önceki filtre kalkar ve Tesk listesi buna göre güncellenir.',

  'tovima.containers.FilterTeskScreen.WarningBanner.close': 'Kapat',

  'tovima.containers.FilterTeskScreen.FiltersTab.group': 'Grup',
  'tovima.containers.FilterTeskScreen.FiltersTab.myTeams': 'Takımlarım',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType': 'Tesk türü',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.improvementIdea': 'İyileştirme Fikri',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.quickAction': 'Hızlı eylem',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.all': 'Tümü',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition': 'Durum',
  'tovima.containers.FilterTeskScreen.FiltersTab.category': 'Kategori',
  'tovima.containers.FilterTeskScreen.FiltersTab.myrole': 'Rolüm',
  'tovima.containers.FilterTeskScreen.FiltersTab.area': 'Bölüm',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.inprogress': 'Devam etmekte',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.readytoimplement': 'Uygulanmadı',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.learned': 'Öğrenilmiş',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.completed': 'Tamamlandı',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.mytesks': 'Sahibi',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.coaching': 'Koç',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.collaborate': 'Takım arkadaşı',
  'tovima.containers.FilterTeskScreen.FiltersTab.alreadySelectedGroup':
    'Bir filtre seçerseniz önceki grup kalkar ve Tesk listesi buna göre güncellenir.',

  'tovima.containers.FindingScreen.AddressFindingScreen.whatDidYouDo': 'Ne yaptınız?',
  'tovima.containers.FindingScreen.AddressFindingScreen.addressFinding': 'Bulguyu çöz',
  'tovima.containers.FindingScreen.AddressFindingScreen.markAsResolved': 'Çözüldü olarak işaretle',
  'tovima.containers.FindingScreen.AddressFindingScreen.syncPending':
    'Bu bulguyu çözüldü olarak işaretlemek için önce eşitlenmesi gerekir.',
  'tovima.containers.FindingScreen.AddressFindingScreen.creatingTesk': "Tesk'iniz oluşturuluyor...",
  'tovima.containers.FindingScreen.AddressFindingScreen.invalidCharacterError':
    "Devam etmek için '{invalidCharacter}' karakterini silin",

  'tovima.containers.FindingAssigneesScreen.accountsLimitMessage':
    'En fazla {limit} sorumlu ekleyebilirsiniz',

  'tovima.containers.FindingScreen.EditFindingScreen.editFinding': 'Bulguyu düzenle',
  'tovima.containers.FindingScreen.EditFindingScreen.situation': 'Bulgunun adı',
  'tovima.containers.FindingScreen.EditFindingScreen.selectOption': 'Sorumluları seçin',
  'tovima.containers.FindingScreen.EditFindingScreen.resolutionFlow': 'Çözüm yolu',
  'tovima.containers.FindingScreen.EditFindingScreen.invalidCharacterError':
    "Devam etmek için '{invalidCharacter}' karakterini silin",
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundTitle': 'Bu bulgu güncellendi',
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundMessage':
    'Aradığınız bulgu eşitlendi, bilgileri artık burada değil.',

  'tovima.containers.FindingScreen.OfflineAlert.alertDescription':
    'Bağlantınız kesildi.\nÇevrimdışıyken bazı işlevler kullanılamayabilir.',
  'tovima.containers.FindingScreen.OfflineAlert.learnMore': 'Daha fazla bilgi',

  'tovima.containers.FindingScreen.deleteFindingConfirmationTitle': 'Bulgu silinsin mi?',
  'tovima.containers.FindingScreen.deleteFindingConfirmationMessage':
    'Bu bulgu hemen silinecek. Bu işlem geri alınamaz.',
  'tovima.containers.FindingScreen.completedAlertText':
    'Bu bulgu çözüldü. Sonucu görmek için buraya dokunun.',
  'tovima.containers.FindingScreen.inProgressAlertText':
    'Bu bulgu şu anda çözülüyor. Son durumu görmek için buraya dokunun.',
  'tovima.containers.FindingScreen.findingNotFoundTitle': 'Bu bulgu güncellendi',
  'tovima.containers.FindingScreen.findingNotFoundMessage':
    'Aradığınız bulgu eşitlendi, bilgileri artık burada değil.',
  'tovima.containers.FindingScreen.creatingTesk': "Tesk'iniz oluşturuluyor...",

  'tovima.containers.FindingsToAddress.title': 'Çözülecek bulgular',
  'tovima.containers.FindingsToAddress.emptyStateTitle': 'Hepsi tamam!',
  'tovima.containers.FindingsToAddress.emptyStateMessage':
    'Çözülecek bulgu kalmadı.\nKolay gelsin!',

  'tovima.containers.ForgotPasswordScreen.emailOrUsernameTextInputLabel': 'E-posta / kullanıcı adı',
  'tovima.containers.ForgotPasswordScreen.headerTitle': 'Şifremi unuttum',
  'tovima.containers.ForgotPasswordScreen.instructionsMessage':
    'Şifreniz yok mu? Nasıl sıfırlayacağınızı size e-postayla gönderelim.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordButtonTitle': 'Şifreyi sıfırla',
  'tovima.containers.ForgotPasswordScreen.fieldIsRequired': 'Zorunlu',
  'tovima.containers.ForgotPasswordScreen.emailIsInvalid': 'E-posta adresi geçersiz.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordErrorModalTitle': 'Şifre sıfırlanamadı.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalTitle': 'Tamam!',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalMessage':
    'Şifrenizi nasıl sıfırlayacağınızı e-postayla gönderdik.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordDismissModalAction': 'Kapat',
  'tovima.containers.ForgotPasswordScreen.The_account_is_not_a_valid_account':
    'Bu e-posta adresine ait bir hesap yok.',

  'tovima.sagas.checkAccountStatus.genericError': 'Bir şeyler ters gitti, lütfen tekrar deneyin.',

  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.businessUnits': 'İş ünitesi',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.countries': 'Ülke',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.sites': 'Yer',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.areas': 'Bölüm',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.products': 'Ürün',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.others': 'Diğer',

  'tovima.containers.HelpScreen.help_title': 'Yardım',
  'tovima.containers.HelpScreen.help_message':
    'Bir sorun yaşarsanız ya da yardıma ihtiyacınız olursa sohbetten bize yazabilir veya sık sorulan soruları yardım merkezimizde bulabilirsiniz.',
  'tovima.containers.HelpScreen.helpCenterMessage':
    'Bir sorun yaşarsanız sık sorulan soruları yardım merkezimizde bulabilirsiniz.',
  'tovima.containers.HelpScreen.help_center': 'Yardım merkezi',
  'tovima.containers.HelpScreen.chat': 'Destek ekibine yaz',

  'tovima.containers.TermsOfServiceAlert.termsOfService': 'Kullanım koşulları',
  'tovima.containers.TermsOfServiceAlert.message':
    'Neredeyse hazır! Başlamak için lütfen şunları kabul edin:',
  'tovima.containers.TermsOfServiceAlert.ourTermsOfService': 'Kullanım koşullarımız',
  'tovima.containers.TermsOfServiceAlert.ourPrivacyPolicy': 'Gizlilik politikamız',
  'tovima.containers.TermsOfServiceAlert.yourOrganizationTerms': 'Kuruluşunuzun kullanım koşulları',
  'tovima.containers.TermsOfServiceAlert.acceptButton': 'Kabul et',
  'tovima.containers.TermsOfServiceAlert.logOutButton': 'Çıkış yap',

  'tovima.containers.MainScreen.routineCardTitle': 'Rutinler',
  'tovima.containers.MainScreen.routineCardMessage':
    'Hazır mısınız? Fırsatları bulmak için yeni bir rutine başlama zamanı.',
  'tovima.containers.MainScreen.routineCardAction': 'Rutinlere git',
  'tovima.containers.MainScreen.improvementIdea': 'İyileştirme Fikri',
  'tovima.containers.MainScreen.quickAction': 'Hızlı eylem',
  'tovima.containers.MainScreen.challenge': 'Meydan okuma',
  'tovima.containers.MainScreen.quickActionEmptyState':
    'Çevrenize bakın: Yerinde olmayan bir şey mi var? Bir güvenlik riski mi? Haydi düzeltelim!',
  'tovima.containers.MainScreen.improvementIdeaEmptyState':
    'İşinizi kolaylaştıracak ya da daha iyi yapacak bir çözümünüz mü var? %1 iyileştirme burada başlar!',
  'tovima.containers.MainScreen.challengeEmptyState':
    'Hep aynı sorunu görmekten bıktınız mı? Takımınızı birlikte çözmeye davet edin!',
  'tovima.containers.MainScreen.validateIdeas': 'Fikirleri onayla',
  'tovima.containers.MainScreen.validateIdeasDescription':
    'Merhaba! Onayınızı bekleyen fikir var mı, bir bakın.',
  'tovima.containers.MainScreen.goToValidations': 'Onaylara git',
  'tovima.containers.MainScreen.create': 'Oluştur',
  'tovima.containers.MainScreen.activeChallenges': 'Aktif meydan okumalar',
  'tovima.containers.MainScreen.ideasInProgress': 'Devam eden Teskler',
  'tovima.containers.MainScreen.myTeamsInProgressTesks': 'Takımlarımın devam eden Teskleri',
  'tovima.containers.MainScreen.offlineTesks': 'Çevrimdışı Teskler',
  'tovima.containers.MainScreen.findingsToAddress': 'Çözülecek bulgular',
  'tovima.containers.MainScreen.seeAll': 'Tümünü gör',
  'tovima.containers.MainScreen.ends': 'Bitiş:',
  'tovima.containers.MainScreen.hello': 'Merhaba {name}!',
  'tovima.containers.MainScreen.welcomeBack': 'Tekrar hoş geldiniz!',
  'tovima.containers.MainScreen.headerSubtitle':
    'Kültürü yaptıklarınız oluşturur. Bugün ne yapıyorsunuz?',
  'tovima.containers.MainScreen.goToProfile': 'Profile git',
  'tovima.containers.MainScreen.addPicture': 'Fotoğrafınızı ekleyin',
  'tovima.containers.MainScreen.lastUpdate': 'Son güncelleme',
  'tovima.containers.MainScreen.offlineAlert':
    'Bağlantınız kesildi. Çevrimdışıyken bazı işlevler kullanılamayabilir.',
  'tovima.containers.MainScreen.offlineLearnMore': 'Daha fazla bilgi',

  'tovima.components.ImageGallery.title': 'fotoğraf',
  'tovima.components.ImageGallery.error': 'Fotoğraf yüklenirken bir hata oluştu.',

  'tovima.containers.AdjustTeskScreen.in_progress': 'devam etmekte',
  'tovima.containers.AdjustTeskScreen.complete': 'Aşama tamamlandı',
  'tovima.containers.AdjustTeskScreen.solution_question': 'Çözüm nedir?',
  'tovima.containers.AdjustTeskScreen.solution_question_placeholder':
    'Bu çözümün kalıcı olması için standartta, süreçte, kontrol listesinde, tasarımda vb. ne değişecek?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationLabel':
    'Uygulamak için neye ihtiyacınız var?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationPlaceholder':
    'Lütfen bu çözümün neden uygulanmadığını yazın.',
  'tovima.containers.AdjustTeskScreen.save_action': 'Kaydet',
  'tovima.containers.AdjustTeskScreen.missing_fields_validation':
    'Eksik alan var. Devam etmek için önceki aşamanın boş alanlarını doldurun.',
  'tovima.containers.AdjustTeskScreen.missingFieldsActionValidation': 'Doldur',
  'tovima.containers.AdjustTeskScreen.suggestTitle': "Bu Tesk'i başka bir yere öner",
  'tovima.containers.AdjustTeskScreen.tagsScreenTitle': "Tesk'i başka bir yere öner",
  'tovima.containers.AdjustTeskScreen.completeTeskLabel': "Bu Tesk'i tamamlandı olarak işaretle",
  'tovima.containers.AdjustTeskScreen.completedTeskDialogTitle': 'Tebrikler!',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogMessage':
    "Bu Tesk'i başarıyla tamamladınız. Etkilerini eklemek ister misiniz?",
  'tovima.containers.AdjustTeskScreen.completedTeskDialogOkButton': 'Sonuca git',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogCloseButton': 'Kapat',

  'tovima.containers.CheckTeskScreen.alertTitle': 'Öğrenilmiş olarak işaretlensin mi?',
  'tovima.containers.CheckTeskScreen.alertMessage':
    'Bu Tesk\'i "Öğrenilmiş" olarak işaretlerseniz sonraki aşamalardaki veriler silinir. Devam etmek istiyor musunuz?',
  'tovima.containers.CheckTeskScreen.alertProceed': 'Devam et',
  'tovima.containers.CheckTeskScreen.alertCancel': 'İptal',
  'tovima.containers.CheckTeskScreen.in_progress': 'devam etmekte',
  'tovima.containers.CheckTeskScreen.complete': 'Aşama tamamlandı',
  'tovima.containers.CheckTeskScreen.experiment_question': 'Deneme işe yaradı mı?',
  'tovima.containers.CheckTeskScreen.learn_question': 'Ne öğrendiniz?',
  'tovima.containers.CheckTeskScreen.placeholder':
    'Yalnızca hatalarımızdan öğreniriz. Bir dahaki sefere neyi farklı yapardınız? Beklenmedik olan neydi?',
  'tovima.containers.CheckTeskScreen.missing_fields':
    'Eksik alan var. Devam etmek için önceki aşamanın boş alanlarını doldurun.',
  'tovima.containers.CheckTeskScreen.missing_fields_action': 'doldur',
  'tovima.containers.CheckTeskScreen.finish_action': "Tesk'i bitir",
  'tovima.containers.CheckTeskScreen.modal_title': 'Artık daha deneyimlisiniz',
  'tovima.containers.CheckTeskScreen.modal_message':
    'Deneme işe yaramadı ama bugün yeni bir şey öğrendik. Yeni bir Tesk oluşturmak ister misiniz?',
  'tovima.containers.CheckTeskScreen.button_yes': 'Evet',
  'tovima.containers.CheckTeskScreen.button_no': 'Hayır',
  'tovima.containers.CheckTeskScreen.save': 'Kaydet',

  'tovima.containers.DoTeskScreen.labelInProgress': 'devam etmekte',
  'tovima.containers.DoTeskScreen.labelComplete': 'Aşama tamamlandı',
  'tovima.containers.DoTeskScreen.title': 'Ne yaptınız?',
  'tovima.containers.DoTeskScreen.missingFieldsMessage':
    "Tesk'in bu aşamasına başlamak için bir koç eklemeniz gerekir.",
  'tovima.containers.DoTeskScreen.missingFieldsAction': 'Koç ekle',
  'tovima.containers.DoTeskScreen.missingFieldsActionValidation': 'Doldur',
  'tovima.containers.DoTeskScreen.save': 'Kaydet',
  'tovima.containers.DoTeskScreen.placeholder':
    'Fikrinizi ya da bir parçasını küçük bir denemeyle sınayın. Çok basit bir prototip ya da simülasyon yapabilir misiniz? Denemek, analiz etmekten ucuzdur!',
  'tovima.containers.DoTeskScreen.missing_fields_validation':
    'Eksik alan var. Devam etmek için önceki aşamanın boş alanlarını doldurun.',

  'tovima.containers.TezkViewScreen.plan.problem': 'Sorun nedir?',
  'tovima.containers.TezkViewScreen.plan.problemPlaceholder':
    'Takımın çözmesi gereken sorunu kısa ve net anlatın. İyi anlatılmış bir sorun yarı yarıya çözülmüştür.',
  'tovima.containers.TezkViewScreen.plan.idea': 'Fikir nedir?',
  'tovima.containers.TezkViewScreen.plan.ideaPlaceholder':
    'Sorunu nasıl azaltabilir, ortadan kaldırabilir ya da önleyebilirsiniz? Kök nedeni giderebilir misiniz? İyi bir ilk adım ne olabilir?',
  'tovima.containers.TezkViewScreen.plan.result': 'Beklenen sonuç nedir?',
  'tovima.containers.TezkViewScreen.plan.resultPlaceholder':
    'Fikriniz uygulanınca ne olmasını bekliyorsunuz? Sağlayacağı faydayı ya da iyileştirmeyi anlatın. Rakamlarla gösterebilir misiniz?',
  'tovima.containers.TezkViewScreen.plan.inProgress': 'devam etmekte',
  'tovima.containers.TezkViewScreen.plan.complete': 'Aşama tamamlandı',
  'tovima.containers.TezkViewScreen.plan.category': 'Kategorileri seçin',
  'tovima.containers.TezkViewScreen.plan.categoryScreenTitle': 'Kategori',
  'tovima.containers.TezkViewScreen.plan.next': 'İleri',
  'tovima.containers.TezkViewScreen.plan.save': 'Kaydet',

  'tovima.containers.ImprovementIdeaViewScreen.review.optionalStage': 'İsteğe bağlı',
  'tovima.containers.ImprovementIdeaViewScreen.review.stageComplete': 'Aşama tamamlandı',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetaryDescription':
    '{amount} {currency} / ay',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetarySuffix': '{currency} / ay',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionTitle':
    'Maliyet ne kadar düştü?',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionLabel':
    'Maliyet ne kadar düştü?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCostReductionTitle': 'Maliyet düşüşü',
  'tovima.containers.ImprovementIdeaViewScreen.review.revenueTitle':
    'Ne kadar yeni gelir sağlandı?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueLabel':
    'Yaklaşık ne kadar gelir sağlandı?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueTitle': 'Gelir',
  'tovima.containers.ImprovementIdeaViewScreen.review.investmentTitle': 'Ne kadar yatırım yapıldı?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentLabel':
    'Ne kadar yatırım yapıldı?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentTitle': 'Yatırım',
  'tovima.containers.ImprovementIdeaViewScreen.review.estimationExplanationTitle':
    'Faydaları nasıl tahmin ettiniz?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationPlaceholder':
    'Örneğin nelerin çok iyi gittiğini ya da nelerin daha iyi olabileceğini anlatabilirsiniz.',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationTitle':
    'Tahmini faydalar',
  'tovima.containers.ImprovementIdeaViewScreen.review.categoriesTitle':
    'Bunun şirkete faydası ne olacak?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCategoriesTitle': 'Faydalar',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionTitle': 'Zaman kazancı',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionLabel':
    'Ne kadar zaman kazandınız?',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedTitle': 'Harcanan zaman',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedLabel':
    'Ne kadar zaman harcadınız?',

  'tovima.containers.TezkViewScreen.teskSettings': 'Hakkında',
  'tovima.containers.TezkViewScreen.share': 'Paylaş',
  'tovima.containers.TezkViewScreen.addToChallenge': 'Meydan okumaya ekle',
  'tovima.containers.TezkViewScreen.comments': 'Yorumlar',
  'tovima.containers.TezkViewScreen.notes': 'Notlar',
  'tovima.containers.TezkViewScreen.validate': 'Onayla',
  'tovima.containers.TezkViewScreen.delete': 'Sil',
  'tovima.containers.TezkViewScreen.plan': '{context, select, pdca {Planla} mendu {Anlat}}',
  'tovima.containers.TezkViewScreen.do': '{context, select, pdca {Uygula} mendu {Dene}}',
  'tovima.containers.TezkViewScreen.check': '{context, select, pdca {Kontrol} mendu {Doğrula}}',
  'tovima.containers.TezkViewScreen.adjust': '{context, select, pdca {Önlem} mendu {Yaygınlaştır}}',
  'tovima.containers.TezkViewScreen.review': 'Sonuç',
  'tovima.containers.TezkViewScreen.points': '{points, plural, other {# puan}}',
  'tovima.containers.TezkViewScreen.improvementIdea': 'İyileştirme Fikri',
  'tovima.containers.TezkViewScreen.title': 'Tesk silinsin mi?',
  'tovima.containers.TezkViewScreen.message':
    "Bu Tesk'i silmek istediğinizden emin misiniz? Bu işlem geri alınamaz.",
  'tovima.containers.TezkViewScreen.deleteButton': 'Sil',
  'tovima.containers.TezkViewScreen.cancelButton': 'İptal',
  'tovima.containers.TezkViewScreen.deleteError': "Tesk'iniz silinirken bir sorun oluştu.",
  'tovima.containers.TezkViewScreen.unsyncContentAlert':
    'Henüz yüklenmemiş içerik var. İnternete bağlandığınızda değişiklikler eşitlenecek.',
  'tovima.containers.TezkViewScreen.understoodUnsyncContentAlert': 'Anladım',
  'tovima.containers.TezkViewScreen.notFoundTeskTitle': 'Burada Tesk yok',
  'tovima.containers.TezkViewScreen.notFoundTeskMessage': 'Aradığınız Tesk kaldırılmış.',
  'tovima.containers.TezkViewScreen.teskFromFindingMessage':
    'Bu iyileştirme fırsatını kaçırmayalım: Sorunu anlayalım, deneyelim ve öğrenelim.',
  'tovima.containers.TezkViewScreen.translatingTesk': 'İyileştirme Fikri çevriliyor...',
  'tovima.containers.TezkViewScreen.loadingTesk': 'İyileştirme Fikri yükleniyor...',

  'tovima.profileScreen.Account.language': 'Dil',
  'tovima.profileScreen.Account.save': 'Kaydet',
  'tovima.profileScreen.Account.changingLangMessage': 'Dil değiştiriliyor...',

  'tovima.containers.LocationScreen.businessUnit': 'İş ünitesi',
  'tovima.containers.LocationScreen.country': 'Ülke',
  'tovima.containers.LocationScreen.mainAction': 'Kaydet',
  'tovima.containers.LocationScreen.missingFieldsMessage':
    'Lütfen konumun tüm alanlarını doldurun.',
  'tovima.containers.LocationScreen.missingFieldsTitle': 'Eksik alan var.',
  'tovima.containers.LocationScreen.site': 'Yer',
  'tovima.containers.LocationScreen.title': 'Konum',
  'tovima.containers.LocationScreen.attributesCounter':
    '{attributeName}{attributesCount, plural, one {} other { ve {attributesCountMinusOne} tane daha}}',
  'tovima.containers.LocationScreen.applyButton': 'Uygula',

  'tovima.containers.LoginScreen.headerTitle': 'Giriş yap',
  'tovima.containers.LoginScreen.emailOrUsernameTextInputLabel': 'E-posta / kullanıcı adı',
  'tovima.containers.LoginScreen.continueButton': 'Devam et',
  'tovima.containers.LoginScreen.loadingLabel': 'Yükleniyor...',
  'tovima.containers.LoginScreen.fieldIsRequired': 'Bu alan zorunludur',
  'tovima.containers.LoginScreen.emailOrUsernameIsInvalid': 'E-posta veya kullanıcı adı geçersiz',
  'tovima.containers.LoginScreen.alternativeLoginsLabel': 'ya da şununla devam edin',
  'tovima.containers.LoginScreen.continueWithGoogle': 'Google',
  'tovima.containers.LoginScreen.continueWithMicrosoft': 'Microsoft',
  'tovima.containers.LoginScreen.auth0Button': 'SSO ile giriş yap',
  'tovima.containers.LoginScreen.helpButtonMessage': 'Yardım gerekiyor mu?',

  'tovima.containers.MediaManagementScreen.title': 'Fotoğraf ekle',
  'tovima.containers.MediaManagementScreen.description':
    '{maxImages, plural, one {Bir fotoğraf} other {En fazla # fotoğraf}} ekleyebilirsiniz.',
  'tovima.containers.MediaManagementScreen.saveButton': 'Kaydet',

  'tovima.containers.NotesScreen.inputPlaceholder': 'Notlarınızı buraya yazın',
  'tovima.containers.NotesScreen.invalidCharacterError':
    "Devam etmek için '{invalidCharacter}' karakterini silin",
  'tovima.containers.NotesScreen.inputPlaceholderReadOnly': 'Gösterilecek not yok',

  'tovima.containers.NotificationsScreen.title': 'Bildirimler',
  'tovima.containers.NotificationsScreen.noNotifications': 'Henüz bildirim yok',
  'tovima.containers.NotificationsScreen.stayTuned':
    'Sizi ilgilendiren bildirimler burada görünecek',
  'tovima.containers.NotificationsScreen.offlineStateTitle': 'Kullanılamıyor',
  'tovima.containers.NotificationsScreen.offlineStateMessage':
    'Çevrimdışıyken bildirimleriniz yüklenemez.\nLütfen bağlantı düzelince tekrar deneyin.',

  'tovima.components.OfflineInfo.title': 'Çevrimdışı mod',
  'tovima.components.OfflineInfo.message':
    'İnternet bağlantısı yavaş ya da yok. Bazı bölümler kapatıldı veya sınırlı çalışıyor.\n\nYine de Tesk oluşturabilir ve yüklenmiş içeriğe bakabilirsiniz.\n\nOluşturduğunuz yeni içerik cihazınıza kaydedilir ve sunucularımızla henüz eşitlenmediğini gösteren bir işaret taşır.',

  'tovima.containers.PasswordScreen.headerTitle': 'Giriş yap',
  'tovima.containers.PasswordScreen.passwordTextInputLabel ': 'Şifre',
  'tovima.containers.PasswordScreen.fieldIsRequired': 'Şifre zorunludur',
  'tovima.containers.PasswordScreen.login': 'Giriş yap',
  'tovima.containers.PasswordScreen.loading': 'Yükleniyor...',
  'tovima.containers.PasswordScreen.forgottenPassword': 'Şifrenizi mi unuttunuz?',
  'tovima.containers.PasswordScreen.resetPassword': 'Sıfırla',

  'tovima.components.ProblemSolvingScreen.title': 'Problem çözme telefonda kullanılamaz',
  'tovima.components.ProblemSolvingScreen.content': 'Ayrıntılar için lütfen web uygulamamızı açın.',

  'tovima.containers.Profile.About.AboutCard.about': 'Hakkında',
  'tovima.containers.Profile.About.AboutCard.location': 'Konum',
  'tovima.containers.Profile.About.AboutCard.tags': 'Etiketler',

  'tovima.containers.Profile.About.SkillsCard.skills': 'Beceriler',

  'tovima.containers.Profile.EmptySkills.title': 'Burada bir şey yok...',
  'tovima.containers.Profile.EmptySkills.message':
    'Henüz gösterilecek beceri yok.\nDüzenle düğmesine dokunarak ekleyin.',
  'tovima.containers.Profile.EmptySkills.messageThirdPerson': 'Henüz gösterilecek beceri yok.',

  'tovima.containers.Profile.EmptyLatestTesks.title': 'Henüz gösterilecek bir şey yok',
  'tovima.containers.Profile.EmptyLatestTesks.message':
    'Profilinizde hareket görmek için bir Tesk oluşturarak başlayın.',
  'tovima.containers.Profile.EmptyLatestTesks.messageThirdPerson':
    'Bu kişinin gösterilecek hareketi yok.',

  'tovima.containers.Profile.Activity.PerformanceCard.title': 'Başarılar',
  'tovima.containers.Profile.Activity.PerformanceCard.hightlighted': 'Öne çıkan Tesk',
  'tovima.containers.Profile.Activity.PerformanceCard.completed': 'Tamamlanan Tesk',
  'tovima.containers.Profile.Activity.PerformanceCard.inProgress': 'Devam eden Tesk',

  'tovima.containers.Profile.Activity.lastCompletedTesks': 'Son tamamlanan Teskler',
  'tovima.containers.Profile.Activity.recentCollabors': 'Son takım arkadaşları',

  'tovima.componets.ProfileTeskCard.improvementIdea': 'İyileştirme Fikri',
  'tovima.componets.ProfileTeskCard.quickAction': 'Hızlı eylem',

  'tovima.containers.ProfileScreem.emptyState.title': 'Henüz gösterilecek bir şey yok',
  'tovima.containers.ProfileScreem.emptyState.message':
    'Profilinizde hareket görmek için bir Tesk oluşturarak başlayın',
  'tovima.containers.ProfileScreem.emptyState.messageThirdPerson':
    'Bu kişinin gösterilecek hareketi yok',

  'tovima.containers.Profile.takePicture': 'Fotoğraf çek',
  'tovima.containers.Profile.selectPicture': 'Fotoğraf seç',
  'tovima.containers.Profile.deletePicture': 'Fotoğrafı sil',
  'tovima.containers.Profile.deleteImageConfirmationTitle': 'Profil fotoğrafı silinsin mi?',
  'tovima.containers.Profile.deleteImageConfirmationMessage':
    'Profil fotoğrafınızı silmek istediğinizden emin misiniz?',
  'tovima.containers.Profile.deleteButton': 'Sil',
  'tovima.containers.Profile.cancelButton': 'İptal',
  'tovima.containers.Profile.changePicture': 'Profil fotoğrafını değiştir',
  'tovima.containers.Profile.showPicture': 'Profil fotoğrafı',
  'tovima.containers.Profile.offlineAlert':
    'İyi bir internet bağlantısı olmadan profilinizdeki son içerik yüklenemez.',
  'tovima.containers.Profile.offlineAlertThirdPerson':
    'İyi bir internet bağlantısı olmadan bu profildeki son içerik yüklenemez.',
  'tovima.containers.Profile.understoodOfflineAlert': 'Anladım',
  'tovima.containers.Profile.offlineTitle': 'Tesk içeriği yüklenemiyor',
  'tovima.containers.Profile.offlineMessage':
    'Bağlantı zayıf ya da yok.\nLütfen daha sonra tekrar deneyin.',

  'tovima.containers.Profile.status.pointsLabel': 'puan',
  'tovima.containers.Profile.status.activity': 'Hareketler',
  'tovima.containers.Profile.status.myTesks': 'Teskler',
  'tovima.containers.Profile.status.aboutMe': 'Hakkında',
  'tovima.containers.Profile.status.settings': 'Ayarlar',
  'tovima.containers.Profile.status.account': 'Hesap',
  'tovima.containers.Profile.status.about': 'Uygulama hakkında',
  'tovima.containers.Profile.status.legalInformation': 'Yasal bilgiler',
  'tovima.containers.Profile.status.termsOfService': 'Kullanım koşulları',
  'tovima.containers.Profile.status.privacyPolicy': 'Gizlilik politikası',
  'tovima.containers.Profile.status.version': 'Sürüm {version}, derleme {buildVersion}',
  'tovima.containers.Profile.status.copyright': '© {year} Mendu. Tüm hakları saklıdır.',
  'tovima.containers.Profile.status.changePassword': 'Şifreyi değiştir',
  'tovima.containers.Profile.status.language': 'Dil',
  'tovima.containers.Profile.status.emailNotifications': 'E-posta bildirimleri',
  'tovima.containers.Profile.status.emailNotificationsText':
    'Bulunduğunuz yerdeki tüm hareketlerden haberdar olun.',
  'tovima.containers.Profile.status.weeklyReport': 'Haftalık rapor',
  'tovima.containers.Profile.status.weeklyReportText':
    'Sizin ve bulunduğunuz yerin haftalık özeti.',
  'tovima.containers.Profile.status.pushNotifications': 'Anlık bildirimler',
  'tovima.containers.Profile.status.pushNotificationsText':
    'Giriş yaptığınız tüm mobil cihazlarda anlık bildirim alın.',
  'tovima.containers.Profile.status.shareAnalytics': 'Kullanım verilerini Mendu ile paylaş',
  'tovima.containers.Profile.status.shareAnalyticsText1':
    'Size en iyi deneyimi sunmak için hareketlerinizle ilgili bazı bilgiler topluyoruz.',
  'tovima.containers.Profile.status.shareAnalyticsText2':
    'Bu seçeneği kapatırsanız desteğe sohbetten ulaşamazsınız, bize e-posta göndermeniz gerekir.',
  'tovima.containers.Profile.status.newPassword': 'Yeni şifre',
  'tovima.containers.Profile.status.confirmPassword': 'Yeni şifre (tekrar)',
  'tovima.containers.Profile.status.security': 'Güvenlik',
  'tovima.containers.Profile.status.passwordNotMatch': 'Şifreler eşleşmiyor.',
  'tovima.containers.Profile.status.updatePassword': 'Şifreyi değiştir',
  'tovima.containers.Profile.status.passwordUpdateSuccess': 'Şifre değiştirildi!',
  'tovima.containers.Profile.status.passwordUpdateError': 'Şifre değiştirilemedi.',
  'tovima.containers.Profile.status.weak': 'zayıf',
  'tovima.containers.Profile.status.shabby': 'fena değil',
  'tovima.containers.Profile.status.strong': 'güçlü',
  'tovima.containers.Profile.status.excellent': 'mükemmel!',

  'tovima.containers.QuickActionViewScreenAfterTab.complete': 'Aşama tamamlandı',
  'tovima.containers.QuickActionViewScreenAfterTab.inProgress': 'devam etmekte',
  'tovima.containers.QuickActionViewScreenAfterTab.actionTaken': 'Ne yaptınız?',
  'tovima.containers.QuickActionViewScreenAfterTab.otherPlaces': 'Başka nerede olabilir?',
  'tovima.containers.QuickActionViewScreenAfterTab.whoSolved': 'Bu sorunu kim çözdü?',
  'tovima.containers.QuickActionViewScreenAfterTab.save': 'Kaydet',
  'tovima.containers.QuickActionViewScreenAfterTab.solutionPlaceholder':
    'Sorunu çözmek için ne yaptığınızı yazın',
  'tovima.containers.QuickActionViewScreenAfterTab.completeQuickAction': 'Hızlı eylemi tamamla',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsTitle': 'Eksik alan var.',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessage':
    'Bu aşamaya başlamak için "Öncesi" aşamasındaki bazı bilgileri tamamlamanız gerekir.',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessageAction': 'Doldur',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalTitle': 'Tebrikler!',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalMessage':
    "Bu Tesk'i başarıyla tamamladınız. Etkilerini eklemek ister misiniz?",
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalAction': 'Sonuca git',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalClose': 'Kapat',

  'tovima.containers.QuickActionViewScreenBeforeTab.complete': 'Aşama tamamlandı',
  'tovima.containers.QuickActionViewScreenBeforeTab.inProgress': 'devam etmekte',
  'tovima.containers.QuickActionViewScreenBeforeTab.situation': 'Sorun nedir?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationEditTitle': 'Sorun nedir?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationPlaceholder': 'Sorunu kısaca anlatın',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationMainAction': 'Kaydet',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypes':
    'Ne tür bir sorun fark ettiniz?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesTitle': 'Sorun türü',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesMainAction': 'Kaydet',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsTitle':
    'Bunun şirkete faydası ne olacak?',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsEditCategoriesPropertyTitle':
    'Faydalar',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsMainAction': 'Kaydet',

  'tovima.containers.QuickActionViewScreenReviewTab.optionalStage': 'İsteğe bağlı alanlar',
  'tovima.containers.QuickActionViewScreenReviewTab.stageComplete': 'Sonuç tamamlandı',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionTitle': 'Maliyet ne kadar düştü?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReduction': 'Maliyet düşüşü',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionLabel':
    'Maliyet yaklaşık ne kadar düştü?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionAccordionTitle':
    'Aylık maliyet düşüşü',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionSuffix': '{currency} / ay',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionDescription':
    '{amount} {currency} / ay',
  'tovima.containers.QuickActionViewScreenReviewTab.investment': 'Yatırım',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentTitle': 'Ne kadar yatırım yapıldı?',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentAccordionTitle': 'Yatırım',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentLabel': 'Ne kadar yatırım yapıldı?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionTitle': 'Zaman kazancı',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionLabel':
    'Ne kadar zaman kazandınız?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedTitle': 'Harcanan zaman',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedLabel':
    'Ne kadar zaman harcadınız?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactTitle': 'Etkiyi nasıl tahmin ettiniz?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyTitle': 'Tahmini etki',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyPlaceholder':
    'Bu sorunun yol açacağı zararı ve çözülmesiyle önlenen daha büyük etkiyi nasıl hesapladığınızı anlatın.',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsTitle':
    'Bunun şirkete faydası ne olacak?',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsEditCategoriesPropertyTitle':
    'Faydalar',

  'tovima.containers.QuickActionViewScreen.teskSettings': 'Hakkında',
  'tovima.containers.QuickActionViewScreen.comments': 'Yorumlar',
  'tovima.containers.QuickActionViewScreen.share': 'Paylaş',
  'tovima.containers.QuickActionViewScreen.addToChallenge': 'Meydan okumaya ekle',
  'tovima.containers.QuickActionViewScreen.validate': 'Onayla',
  'tovima.containers.QuickActionViewScreen.delete': 'Sil',
  'tovima.containers.QuickActionViewScreen.cancel': 'İptal',
  'tovima.containers.QuickActionViewScreen.before': 'Öncesi',
  'tovima.containers.QuickActionViewScreen.after': 'Sonrası',
  'tovima.containers.QuickActionViewScreen.review': 'Sonuç',
  'tovima.containers.QuickActionViewScreen.points': '{points, plural, other {# puan}}',
  'tovima.containers.QuickActionViewScreen.teskType': 'Hızlı eylem',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationTitle': 'Hızlı Eylem silinsin mi?',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationMessage':
    'Bu Hızlı Eylemi silmek istediğinizden emin misiniz?',
  'tovima.containers.QuickActionViewScreen.unsyncContentAlert':
    'Henüz yüklenmemiş içerik var. İnternete bağlandığınızda değişiklikler eşitlenecek.',
  'tovima.containers.QuickActionViewScreen.understoodUnsyncContentAlert': 'Anladım',
  'tovima.containers.QuickActionViewScreen.cretedByFindingTitle': 'Harika!',
  'tovima.containers.QuickActionViewScreen.createdByFindingDescription':
    'Bulgunuzdan bir Hızlı Eylem oluşturduk.\n\nİnceleyin, isterseniz ayrıntı ekleyin.',
  'tovima.containers.QuickActionViewScreen.understoodCreatedByFinding': 'Anladım',
  'tovima.containers.QuickActionViewScreen.notFoundTeskTitle': 'Burada Tesk yok',
  'tovima.containers.QuickActionViewScreen.notFoundTeskMessage': 'Aradığınız Tesk kaldırılmış.',
  'tovima.containers.QuickActionViewScreen.translatingTesk': 'Hızlı Eylem çevriliyor...',
  'tovima.containers.QuickActionViewScreen.loadingTesk': 'Hızlı Eylem yükleniyor...',
  'tovima.containers.QuickActionViewScreen.deletingTesk': 'Hızlı Eylem siliniyor...',
  'tovima.containers.QuickActionViewScreen.editSuggestedTagsTitle': 'Başka nerede olabilir?',

  'tovima.containers.AccountLocationScreen.headerTitle': 'Konumunuzu onaylayın',

  'tovima.containers.ResgisterScreen.header': 'Hesap oluştur',
  'tovima.containers.ResgisterScreen.emailLabel': 'E-posta',
  'tovima.containers.ResgisterScreen.firstNameLabel': 'Ad',
  'tovima.containers.ResgisterScreen.lastNameLabel': 'Soyad',
  'tovima.containers.ResgisterScreen.passwordLabel': 'Şifre',
  'tovima.containers.ResgisterScreen.confirmPasswordLabel': 'Şifre (tekrar)',
  'tovima.containers.ResgisterScreen.loginButton': 'Hesap oluştur',
  'tovima.containers.ResgisterScreen.fieldIsRequired': 'Zorunlu',
  'tovima.containers.ResgisterScreen.emailIsInvalid': 'E-posta adresi geçersiz.',
  'tovima.containers.ResgisterScreen.passwordTooShort': 'Şifre çok kısa.',
  'tovima.containers.ResgisterScreen.passwordDoNotMatch': 'Şifreler eşleşmiyor.',
  'tovima.containers.ResgisterScreen.loadingLabel': 'Yükleniyor...',
  'tovima.containers.ResgisterScreen.sendEmailNotifications': 'Bana e-posta bildirimleri gönderin',
  'tovima.containers.ResgisterScreen.sendWeeklyReport': 'Bana haftalık rapor gönderin',
  'tovima.containers.ResgisterScreen.termsOfServiceIntro': 'Kabul ediyorum:',
  'tovima.containers.ResgisterScreen.termsOfServiceCTA': 'Kullanım koşulları',
  'tovima.containers.ResgisterScreen.invalidCharacterError':
    "Devam etmek için '{invalidCharacter}' karakterini silin",

  'tovima.containers.RoutineDefinitionScreen.findingsEmptyStateMessage':
    'Bu rutin için bulgu oluşturulmadı.',
  'tovima.containers.RoutineDefinitionScreen.executionsEmptyStateMessage':
    'Bu rutin henüz yapılmadı.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineTitle': 'Rutin aktif değil.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineMessage':
    'Etkinleştirmek için web uygulamasını açın.',
  'tovima.containers.RoutineDefinitionScreen.checklistTitle': 'Kontrol listesi',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineTitle': 'Rutin yok',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineMessage':
    'Aradığınız rutin kaldırılmış.',

  'tovima.containers.Checklist.sliderValueLabel': 'Seçilen değer: {value}',
  'tovima.containers.Checklist.noneValueLabel': 'yok',
  'tovima.containers.Checklist.completeRoutineButton': 'Rutini tamamla',
  'tovima.containers.Checklist.editResponsesButton': 'Yanıtları düzenle',
  'tovima.containers.Checklist.saveResponsesButton': 'Yanıtları kaydet',
  'tovima.containers.Checklist.findingAddedMessage': 'Bulgu oluşturuldu',

  'tovima.containers.Profile.ControlScreen.emptyStateTitle': 'Henüz bulgu yok',
  'tovima.containers.Profile.ControlScreen.emptyStateMessage':
    'Gösterilecek bulgu yok.\nBulgunuzu aşağıdaki kutuya yazın.',
  'tovima.containers.Profile.ControlScreen.inputPlaceholder': 'Ne fark ettiniz?',
  'tovima.containers.Profile.ControlScreen.invalidCharacterError':
    "Devam etmek için '{invalidCharacter}' karakterini silin",
  'tovima.containers.Profile.ControlScreen.checklistTabTitle': 'Kontrol listesi',
  'tovima.containers.Profile.ControlScreen.findingsTabTitle': 'Bulgular',
  'tovima.containers.Profile.ControlScreen.aboutTabTitle': 'Hakkında',
  'tovima.containers.Profile.ControlScreen.executorLabel': 'Yapan',
  'tovima.containers.Profile.ControlScreen.finishRoutineButton': 'Rutini tamamla',
  'tovima.containers.Profile.ControlScreen.completeModalTitle': 'Elinize sağlık',
  'tovima.containers.Profile.ControlScreen.completeModalMessage': 'Bu rutini tamamladınız',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineTitle': 'Rutin yok',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineMessage': 'Aradığınız rutin kaldırılmış.',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationTitle': 'Rutin silinsin mi?',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationMessage':
    'Bu rutin ve bulguları kalıcı olarak silinecek. Bu işlem geri alınamaz.',

  'tovima.RoutineExecutionStart.startTitle': 'Rutine başla',
  'tovima.RoutineExecutionStart.editTitle': 'Rutini düzenle',
  'tovima.RoutineExecutionStart.nameLabel': 'Rutinin adı',
  'tovima.RoutineExecutionStart.teamSelectTitle': 'Takım seçin',
  'tovima.RoutineExecutionStart.tagsSelectTitle': 'Etiket seçin',
  'tovima.RoutineExecutionStart.teamsEmptyStateTitle': 'Takım yok',
  'tovima.RoutineExecutionStart.teamsEmptyStateMessage':
    'Henüz seçebileceğiniz bir takım yok. Takımlarınızı web uygulamasında yönetebilirsiniz.',
  'tovima.RoutineExecutionStart.teamsEmptySearchTitle': 'Sonuç bulunamadı',
  'tovima.RoutineExecutionStart.teamsEmptySearchMessage': 'Başka kelimelerle aramayı deneyin.',

  'tovima.containers.RoutineDefinitionListScreen.emptyStateTitle': 'Rutin yok',
  'tovima.containers.RoutineDefinitionListScreen.emptyStateMessage': 'Size henüz rutin atanmadı.',

  'tovima.containers.RoutineListScreen.emptyStateTitle': 'Henüz rutin yok',
  'tovima.containers.RoutineListScreen.emptyStateMessage':
    'Henüz gösterilecek rutin yok. Aşağıdaki düğmeyle yeni bir rutin oluşturun.',

  'tovima.containers.RoutinesScreen.title': 'Rutinler',
  'tovima.containers.RoutinesScreen.routinesAssignedTabTitle': 'Size atananlar',
  'tovima.containers.RoutinesScreen.routinesInProgressTabTitle': 'Devam edenler',

  'tovima.containers.PasswordInput.showPassword': 'Şifreyi göster',
  'tovima.containers.PasswordInput.hidePassword': 'Şifreyi gizle',

  'tovima.containers.SimilarTesks.status.similarTesks': 'Benzer Teskler',
  'tovima.containers.SimilarTesks.teskType': 'İyileştirme Fikri',
  'tovima.containers.SimilarTesks.alertMessage':
    'Oluşturmak istediğinize benzer {totalSimilarTesks, plural, one {bir tesk} other {# tesk}} bulduk.',
  'tovima.containers.SimilarTesks.closeButton': 'Kapat',
  'tovima.containers.SimilarTesks.status.notImplemented': 'Uygulanmadı',
  'tovima.containers.SimilarTesks.status.failed': 'Öğrenilmiş',
  'tovima.containers.SimilarTesks.status.learned': 'Öğrenilmiş',
  'tovima.containers.SimilarTesks.status.implemented': 'Tamamlandı',
  'tovima.containers.SimilarTesks.status.completed': 'Tamamlandı',
  'tovima.containers.SimilarTesks.status.inProgress': 'Devam etmekte',
  'tovima.containers.SimilarTesks.status.validated': 'Onaylandı',

  'tovima.components.AppUpgradeAlert.title': 'Uygulamanızı güncelleyin',
  'tovima.components.AppUpgradeAlert.message':
    'Size en iyi deneyimi sunmak için uygulamamızı geliştirdik.',
  'tovima.components.AppUpgradeAlert.button': 'Şimdi güncelle',
  'tovima.containers.OutdatedApp.message':
    'Bu cihazdaki işleriniz uygulamanın daha yeni bir sürümüyle kaydedildi. Güvendeler ve güncellemeden sonra geri gelecekler.',

  'tovima.containers.OpenElsewhere.title': 'Başka bir sekmede açık',
  'tovima.containers.OpenElsewhere.message':
    'İşleriniz kaybolmasın diye uygulama aynı anda tek sekmede çalışır. Diğer sekmeyi kapatın, burada kendiliğinden açılır.',

  'tovima.containers.StartupHandler.status.crashTitle': 'Beklenmeyen bir hata oluştu',
  'tovima.containers.StartupHandler.status.crashMessage':
    'Devam etmek için lütfen yeniden başlatın.',
  'tovima.containers.StartupHandler.status.restartButton': 'Yeniden başlat',
  'tovima.containers.StartupHandler.status.otaUpdateTitle': 'Güncelleme var',
  'tovima.containers.StartupHandler.status.otaOptionalUpdateMessage':
    'Yeni bir güncelleme var. Yüklemek ister misiniz? Uygulama yeniden başlatılacak.',
  'tovima.containers.StartupHandler.status.otaOptionalInstallButtonLabel': 'Yükle',
  'tovima.containers.StartupHandler.status.otaOptionalIgnoreButtonLabel': 'Sonra sor',
  'tovima.containers.StartupHandler.status.otaMandatoryUpdateMessage':
    'Yeni bir güncelleme var ve yüklenmesi gerekiyor. Uygulama yeniden başlatılacak.',
  'tovima.containers.StartupHandler.status.otaMandatoryContinueButtonLabel': 'Devam et',

  'tovima.containers.ImprovementIdeaCard.score': '{score, plural, other {# puan}}',

  'tovima.containers.QuickActionCard.teskType': 'Hızlı eylem',
  'tovima.containers.QuickActionCard.inProgressStatus': 'Devam etmekte',
  'tovima.containers.QuickActionCard.completedStatus': 'Tamamlandı',
  'tovima.containers.QuickActionCard.validatedStatus': 'Onaylandı',
  'tovima.containers.QuickActionCard.score': '{score, plural, other {# puan}}',

  'tovima.containers.CreateMenu.create_new': 'Yeni oluştur',
  'tovima.containers.CreateMenu.createQuickAction': 'Hızlı eylem',
  'tovima.containers.CreateMenu.createImprovementIdea': 'İyileştirme Fikri',
  'tovima.containers.CreateMenu.createChallenge': 'Meydan okuma',
  'tovima.containers.CreateMenu.createRoutine': 'Rutin',

  'tovima.containers.UserMenu.actionSheetContentValidations': 'Onaylar',
  'tovima.containers.UserMenu.routinesOption': 'Rutinler',
  'tovima.containers.UserMenu.findingsToAddressOption': 'Bulgular',
  'tovima.containers.UserMenu.actionSheetContentTeams': 'Takımlarım',
  'tovima.containers.UserMenu.actionSheetContentSettings': 'Ayarlar',
  'tovima.containers.UserMenu.actionSheetContentHelp': 'Yardım',
  'tovima.containers.UserMenu.logout': 'Çıkış yap',
  'tovima.containers.UserMenu.loggingOut': 'Çıkış yapılıyor...',
  'tovima.containers.UserMenu.logoutConfirmationTitle': 'Çıkış yapılsın mı?',
  'tovima.containers.UserMenu.logoutConfirmationMessage':
    'Henüz eşitlenmemiş içerik var. Şimdi çıkarsanız bu içeriğin tümü kaybolur.',
  'tovima.containers.UserMenu.cancel': 'İptal',

  'tovima.containers.TagsScreen.area': 'Bölüm',
  'tovima.containers.TagsScreen.mainAction': 'Kaydet',
  'tovima.containers.TagsScreen.applyButton': 'Uygula',
  'tovima.containers.TagsScreen.other': 'Diğer',
  'tovima.containers.TagsScreen.sites': 'Yerler',
  'tovima.containers.TagsScreen.product': 'Ürün',
  'tovima.containers.TagsScreen.title': 'Etiketler',

  'tovima.containers.TeamDetailsScreen.editMembers': 'Üyeleri düzenle',
  'tovima.containers.TeamDetailsScreen.addMembers': 'Üye ekle',
  'tovima.containers.TeamDetailsScreen.teamLeader': 'Lider',
  'tovima.containers.TeamDetailsScreen.teamMembers': 'Takım üyeleri',
  'tovima.containers.TeamDetailsScreen.editTeamMembers': 'Takım üyelerini düzenle',
  'tovima.containers.TeamDetailsScreen.teamNotFoundTitle': 'Takım bulunamadı.',
  'tovima.containers.TeamDetailsScreen.teamNotFoundMessage':
    'Aradığınız takım kaldırılmış, bilgileri artık yok.',
  'tovima.containers.TeamDetailsScreen.team': 'Takım',
  'tovima.containers.TeamDetailsScreen.addTeam': 'Takım üyesi ekle',
  'tovima.containers.TeamDetailsScreen.save': 'Kaydet',
  'tovima.containers.TeamDetailsScreen.savingTeam': 'Takımınız kaydediliyor...',

  'tovima.containers.TeamsListScreen.title': 'Takımlarım',
  'tovima.containers.TeamsListScreen.emptyStateTitle': 'Burada bir şey yok',
  'tovima.containers.TeamsListScreen.emptyStateMessage': 'Henüz gösterilecek takım yok.',

  'tovima.containers.TeskSettings.challenge': 'Meydan okuma',
  'tovima.containers.TeskSettings.location': 'Konum',
  'tovima.containers.TeskSettings.name': 'Tesk adı',
  'tovima.containers.TeskSettings.saveAction': 'Kaydet',
  'tovima.containers.TeskSettings.tags': 'Etiketler',
  'tovima.containers.TeskSettings.title': 'Hakkında',
  'tovima.containers.TeskSettings.challengeStarts': 'Başlangıç: {formattedDate}',
  'tovima.containers.TeskSettings.challengeEnds': 'Bitiş: {formattedDate}',
  'tovima.containers.TeskSettings.challengeClosed': 'Kapandı: {formattedDate}',
  'tovima.containers.TeskSettings.priority': 'Öncelik',
  'tovima.containers.TeskSettings.priorityLabel': 'Öncelik',
  'tovima.containers.TeskSettings.low': 'Düşük',
  'tovima.containers.TeskSettings.medium': 'Orta',
  'tovima.containers.TeskSettings.high': 'Yüksek',
  'tovima.containers.TeskSettings.noPriority': 'Öncelik yok',
  'tovima.containers.TeskSettings.createdOn': 'Oluşturuldu',
  'tovima.containers.TeskSettings.completedOn': 'Tamamlandı',
  'tovima.containers.TeskSettings.validatedBy': 'Onaylayan',
  'tovima.containers.TeskSettings.financiallyValidatedBy': 'Mali onayı veren',

  'tovima.containers.TeskSettingsChallenges.mainAction': 'Kaydet',
  'tovima.containers.TeskSettingsChallenges.challengeEnds': 'Bitiş: {formattedDate}',
  'tovima.containers.TeskSettingsChallenges.title': 'Meydan okumalar',
  'tovima.containers.TeskSettingsChallenges.noChallenge': 'Burada meydan okuma yok.',

  'tovima.containers.ValidateTeskScreen.points': '{points, plural, other {# puan}}',
  'tovima.containers.ValidateTeskScreen.viewTesk': "Tesk'i gör",
  'tovima.containers.ValidateTeskScreen.markNotImplemented': 'Uygulanmadı olarak işaretle',
  'tovima.containers.ValidateTeskScreen.summary': 'Özet',
  'tovima.containers.ValidateTeskScreen.problem': 'Sorun',
  'tovima.containers.ValidateTeskScreen.solution': 'Çözüm',
  'tovima.containers.ValidateTeskScreen.category': 'Kategori',
  'tovima.containers.ValidateTeskScreen.validate': 'Onayla',
  'tovima.containers.ValidateTeskScreen.highlight': 'Öne çıkar',
  'tovima.containers.ValidateTeskScreen.impacts': 'Etkiler',
  'tovima.containers.ValidateTeskScreen.save': 'Kaydet',
  'tovima.containers.ValidateTeskScreen.costReduction': 'Aylık maliyet düşüşü',
  'tovima.containers.ValidateTeskScreen.monthlyRevenue': 'Aylık gelir',
  'tovima.containers.ValidateTeskScreen.investment': 'Yatırım',
  'tovima.containers.ValidateTeskScreen.validatedBy': 'Onaylayan: {name}',
  'tovima.containers.ValidateTeskScreen.benefits': 'Faydaları nasıl tahmin ettiniz?',
  'tovima.containers.ValidateTeskScreen.benefits_title': 'Tahmini faydalar',
  'tovima.containers.ValidateTeskScreen.notImplementedQuestion': 'Bu Tesk neden uygulanmadı?',
  'tovima.containers.ValidateTeskScreen.finantialValidaitonNotAvailable':
    "Bu Tesk'e mali onay verilebilmesi için önce koçun, uygulamanın tamamlandığını onaylaması gerekir.",
  'tovima.containers.ValidateTeskScreen.missingCoachPermissions':
    "Bu Tesk'i onaylamak ya da öne çıkarmak için lütfen önce bir koç atayın.",
  'tovima.containers.ValidateTeskScreen.timeReduction': 'Zaman kazancı',
  'tovima.containers.ValidateTeskScreen.timeReductionLabel': 'Ne kadar zaman kazanıldı?',
  'tovima.containers.ValidateTeskScreen.timeInvested': 'Harcanan zaman',
  'tovima.containers.ValidateTeskScreen.timeInvestedLabel': 'Ne kadar zaman harcandı?',

  'tovima.containers.UploadMediaScreen.title': 'Fotoğraf ekle',
  'tovima.containers.UploadMediaScreen.description':
    'Her aşamaya yalnızca bir fotoğraf ekleyebilirsiniz',

  'tovima.containers.TesksValidationScreen.title': 'Onaylar',
  'tovima.containers.TesksValidationScreen.validated': 'Onaylandı',
  'tovima.containers.TesksValidationScreen.completed': 'Tamamlandı',
  'tovima.containers.TesksValidationScreen.viewTesk': "Tesk'i gör",
  'tovima.containers.TesksValidationScreen.validate': 'Onayla',
  'tovima.containers.TesksValidationScreen.emptyStateTitle': 'Tesk yok',
  'tovima.containers.TesksValidationScreen.emptyStateMessage': 'Onay filtrelerinize uyan Tesk yok.',
  'tovima.containers.TesksValidationScreen.implemented': 'Uygulandı',
  'tovima.containers.TesksValidationScreen.filtersTitle': 'Filtreler',
  'tovima.containers.TesksValidationScreen.apply': 'Uygula',
  'tovima.containers.TesksValidationScreen.teskType': 'Tesk türü',
  'tovima.containers.TesksValidationScreen.improvementIdea': 'İyileştirme Fikri',
  'tovima.containers.TesksValidationScreen.quickAction': 'Hızlı eylem',
  'tovima.containers.TesksValidationScreen.all': 'Tümü',
  'tovima.containers.TesksValidationScreen.area': 'Bölüm',
  'tovima.containers.TesksValidationScreen.validation': 'Onay',
  'tovima.containers.TesksValidationScreen.pendingImplementationValidation':
    'Uygulama onayı bekliyor',
  'tovima.containers.TesksValidationScreen.implementationValidated': 'Uygulama onaylandı',
  'tovima.containers.TesksValidationScreen.pendingFinancialValidation': 'Mali onay bekliyor',
  'tovima.containers.TesksValidationScreen.financiallyValidated': 'Mali onay verildi',

  'tovima.containers.WelcomeScreen.login': 'Giriş yap',
  'tovima.containers.WelcomeScreen.learnMore': 'Daha fazla bilgi',
  'tovima.containers.WelcomeScreen.helpButtonMessage': 'Yardım gerekiyor mu?',
  'tovima.containers.WelcomeScreen.slide1.Title': "Mendu'ya hoş geldiniz",
  'tovima.containers.WelcomeScreen.slide1.Message':
    'Herkesin iyi bir fikri olduğuna inanıyoruz. Sahada çalışanların tüm yaratıcılığını ortaya çıkarıyoruz.',
  'tovima.containers.WelcomeScreen.slide2.Title': 'Potansiyeli kullanın',
  'tovima.containers.WelcomeScreen.slide2.Message':
    'Şirketlerin kaderi sahada belirlenir. Mendu, sahadaki gücü ortaya çıkarır.',
  'tovima.containers.WelcomeScreen.slide3.Title': 'Her gün kolay adımlar',
  'tovima.containers.WelcomeScreen.slide3.Message':
    "Mendu'nun kolay kullanılan mobil uygulamasıyla çalışanlar, şirketi ileri taşıyan yeni fikirler üretir, dener ve uygular.",

  'tovima.actions.addressFinding.addressFindingError':
    'Bulgunuz çözülürken bir hata oluştu, lütfen tekrar deneyin.\n\nAyrıntılar: {details}',
  'tovima.actions.addressFinding.fasterTitle': 'Biri daha hızlı davrandı',
  'tovima.actions.addressFinding.fasterMessage': 'Bu bulguyla zaten ilgileniliyor.',
  'tovima.actions.addressFinding.unfinishedMessage':
    'Bu bulgudan oluşturduğunuz kaydedildi, ancak henüz tamamlanmadı.',
  'tovima.actions.addressFinding.ownTeskMessage':
    'Bu bulguyla zaten ilgileniliyor. Sizin oluşturduğunuz, ayrı bir Tesk olarak kalır.',

  'tovima.navigation.TabBar.home': 'Ana sayfa',
  'tovima.navigation.TabBar.explorer': 'Keşfet',
  'tovima.navigation.TabBar.create': 'Oluştur',
  'tovima.navigation.TabBar.notifications': 'Bildirimler',
  'tovima.navigation.TabBar.menu': 'Menü',

  'tovima.sagas.fetchSingleQuickAction.teskDeletedTitle': 'Tesk silindi',
  'tovima.sagas.fetchSingleQuickAction.teskDeletedMessage':
    'Görünüşe göre kuruluşunuzdan biri bu Hızlı Eylemi silmiş.',

  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedTitle': 'Tesk silindi',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedMessage':
    'Görünüşe göre kuruluşunuzdan biri bu İyileştirme Fikrini silmiş.',

  'tovima.sagas.queue.timeoutError':
    'Değişikliklerinizin yüklenmesi çok uzun sürdü. Lütfen tekrar deneyin.',

  'tovima.sagas.updateAccount.errorTitle': 'Hata',
  'tovima.sagas.updateAccount.genericError': 'Bir şeyler ters gitti, lütfen tekrar deneyin.',

  'tovima.sagas.updateProfileImage.errorTitle': 'Hata',
  'tovima.sagas.updateProfileImage.imageUploadError': 'Fotoğrafınız yüklenirken bir hata oluştu.',

  'tovima.sagas.fetchSingleChallenge.challengeDeletedTitle': 'Meydan okuma silindi',
  'tovima.sagas.fetchSingleChallenge.challengeDeletedMessage':
    'Görünüşe göre kuruluşunuzdan biri bu meydan okumayı silmiş.',
  'tovima.queue.routineDeletedTitle': 'Rutin silindi',
  'tovima.queue.routineDeletedMessage': 'Görünüşe göre kuruluşunuzdan biri bu rutini silmiş.',
  'tovima.queue.unsentFindings': 'Bu bulgular gönderilemedi:\n\n{findings}',
  'tovima.queue.findingDeletedTitle': 'Bulgu silindi',
  'tovima.queue.findingDeletedMessage': 'Görünüşe göre kuruluşunuzdan biri bu bulguyu silmiş.',

  'tovima.containers.TeskCommentsScreen.title': 'Yorumlar',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundTitle': 'Burada bir şey yok...',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundText':
    'Henüz gösterilecek yorum yok. Yorumunuzu aşağıdaki kutuya yazın.',
  'tovima.containers.TeskCommentsScreen.offlineTitle': 'Yorumlar, bağlantı gelince görünecek.',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsTitle': 'Hata',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsMessage':
    "Bu Tesk'in yorumları yüklenemedi, lütfen tekrar deneyin.",
  'tovima.containers.TeskCommentsScreen.errorCreateCommentTitle': 'Hata',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentMessage':
    "Bu Tesk'e yorum eklenemedi, lütfen tekrar deneyin.",
  'tovima.containers.TeskCommentsScreen.delete': 'Sil',
  'tovima.containers.TeskCommentsScreen.cancel': 'İptal',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationTitle': 'Yorum silinsin mi?',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationMessage':
    'Bu yorumu silmek istediğinizden emin misiniz? Bu işlem geri alınamaz.',

  'tovima.modules.AppState.errorTitle': 'Hata',
  'tovima.modules.AppState.fetchErrorMessage': "Tesk'iniz yüklenemedi, lütfen tekrar deneyin.",
  'tovima.modules.AppState.updateErrorMessage': "Tesk'iniz güncellenemedi, lütfen tekrar deneyin.",
  'tovima.modules.AppState.deleteErrorMessage': "Tesk'iniz silinemedi, lütfen tekrar deneyin.",
  'tovima.modules.AppState.deleteChallengeErrorMessage':
    'Meydan okumanız silinemedi, lütfen tekrar deneyin.\n\nAyrıntılar: {details}',
  'tovima.modules.AppState.deleteChallengeContainTesks':
    'Bu meydan okuma, içinde Tesk olduğu için silinemez.',
  'tovima.modules.AppState.categoriesError': 'Kategoriler yüklenemedi, lütfen tekrar deneyin.',
  'tovima.modules.AppState.createChallengeError': 'Meydan okumanız oluşturulamadı',
  'tovima.modules.AppState.deleteCommentErrorMessage':
    'Yorumunuz silinemedi, lütfen tekrar deneyin.\n\nAyrıntılar: {details}',
  'tovima.modules.AppState.updateTeamMembersErrorMessage':
    'Takımınız güncellenemedi, lütfen tekrar deneyin.\n\nAyrıntılar: {details}',

  'tovima.sagas.session.alertTitle': 'Dikkat',
  'tovima.sagas.session.expiredSession':
    'Oturumunuzun süresi doldu. Lütfen tekrar giriş yapın, yoksa çevrimdışı oluşturduğunuz Teskler kaybolur.',

  'tovima.sagas.register.errorTitle': 'Hata',
  'tovima.sagas.register.genericError': 'Bir şeyler ters gitti, lütfen tekrar deneyin.',

  'tovima.containers.ShareTeskScreen.title': 'Paylaş',
  'tovima.containers.ShareTeskScreen.searchInputPlaceholder': 'Ad veya e-posta',
  'tovima.containers.ShareTeskScreen.send': 'Gönder',
  'tovima.containers.ShareTeskScreen.errorTitle': 'Hata',
  'tovima.containers.ShareTeskScreen.errorMessage': 'Bu Tesk paylaşılamadı, lütfen tekrar deneyin.',
  'tovima.containers.ShareTeskScreen.commentsInputPlaceholder': 'Yorum ekleyin',
  'tovima.containers.ShareTeskScreen.invalidCharacterError':
    "Devam etmek için '{invalidCharacter}' karakterini silin",

  'tovima.sagas.checkAccountStatus.errorTitle': 'Hata',
  'tovima.sagas.checkAccountStatus.notRegisteredUser':
    'E-posta adresiniz kayıtlı değil, lütfen sistem yöneticinize başvurun.',

  'tovima.sagas.loginWithEmail.errorTitle': 'Hata',
  'tovima.sagas.loginWithEmail.invalidPasswordError': 'Şifre veya e-posta hatalı.',
  'tovima.sagas.loginWithEmail.tooManyAttemptsError':
    'Çok fazla deneme yapıldı, 10 dakika sonra tekrar deneyin.',
  'tovima.sagas.loginWithEmail.genericError': 'Bir şeyler ters gitti, lütfen tekrar deneyin.',

  'tovima.sagas.loginWithGoogle.errorTitle': 'Hata',
  'tovima.sagas.loginWithGoogle.googlePlayServicesUnavailable':
    'Google Play Hizmetleri bu cihazda kullanılamıyor.',
  'tovima.sagas.loginWithGoogle.googleSignInError': 'Google ile giriş tamamlanamadı.',

  'tovima.sagas.loginWithSSOI.errorTitle': 'Hata',
  'tovima.sagas.loginWithSSOI.genericError': 'Bir şeyler ters gitti, lütfen tekrar deneyin.',

  'tovima.sagas.loginWithAzure.errorTitle': 'Hata',
  'tovima.sagas.loginWithAzure.genericError':
    'Bir şeyler ters gitti, lütfen tekrar deneyin.\n\nAyrıntılar: {details}',

  'tovima.sagas.fetchTesksForValidations.errorTitle': 'Hata',
  'tovima.sagas.fetchTesksForValidations.errorMessage':
    'Onaylanacak Teskler yüklenemedi, lütfen tekrar deneyin.',

  'tovima.sagas.setTeskValidation.changedTitle': 'Henüz onaylanmadı',
  'tovima.sagas.setTeskValidation.changedMessage':
    'Bu arada rakamlar değişti. Onaylamadan önce lütfen yeniden kontrol edin.',
  'tovima.sagas.setTeskValidation.errorTitle': 'Hata',
  'tovima.sagas.setTeskValidation.errorDescription':
    'Bu onay değiştirilemedi. Lütfen tekrar deneyin.\n\nAyrıntılar: {details}',

  'tovima.sagas.setTeskHighlight.errorTitle': 'Hata',
  'tovima.sagas.setTeskHighlight.errorDescription':
    "Bu Tesk'in öne çıkarılması değiştirilemedi.\n\nAyrıntılar: {details}",

  'tovima.services.openSupport.title': 'Kullanılamıyor',
  'tovima.services.openSupport.message': 'Uygulamanın bu sürümünün destek bağlantısı yok.',
  'tovima.services.openSupport.connecting': 'Desteğe bağlanılıyor...',
  'tovima.services.openSupport.unreachable':
    'Desteğe ulaşılamıyor. Bağlantınız zayıf olabilir veya bir şey onu engelliyor olabilir. Lütfen daha sonra tekrar deneyin.',
  'tovima.utils.runIfOnline.unavailableTitle': 'Kullanılamıyor',
  'tovima.utils.runIfOnline.unavailableMessage':
    'Bu işlem çevrimdışı modda yapılamaz.\nLütfen telefonunuzu internete bağlayıp tekrar deneyin.',

  'tovima.utils.runIfSynced.sendingChanges': 'Değişiklikleriniz yükleniyor...',
  'tovima.utils.runIfSynced.notSyncedTitle': 'Kullanılamıyor',
  'tovima.utils.runIfSynced.notSyncedMessage':
    'Bu işlemden önce verilerinizin yüklenmesi gerekir.\n\nLütfen telefonunuzu internete bağlayıp tekrar deneyin.',
  'tovima.utils.runIfSynced.notSyncedOnlineMessage':
    'Bu işlemden önce verilerinizin yüklenmesi gerekir.',

  'tovima.services.leftSignInWindow.title': 'Giriş yarıda kaldı',
  'tovima.services.leftSignInWindow.message': 'Bu pencereyi kapatın ve yeniden giriş yapın.',
  'tovima.services.signInWindow.title': 'Giriş yap',
  'tovima.services.signInWindow.message': 'Giriş yeni bir pencerede devam edecek.',
  'tovima.services.signInWindow.open': 'Devam et',

  'tovima.sagas.network.alertTitle': 'Dikkat',
  'tovima.sagas.network.expiredSession': 'Oturumunuzun süresi doldu, lütfen tekrar giriş yapın.',
  'tovima.sagas.network.okButton': 'Tamam',
  'tovima.sagas.network.unreachable': 'Sunucuya ulaşılamıyor.',

  'tovima.state.persistence.noRoomTitle': 'Değişiklikler kaydedilmedi',
  'tovima.state.persistence.noRoomMessage':
    'Son değişiklikleriniz bu cihaza kaydedilemedi, büyük olasılıkla yer kalmadı. Lütfen yer açın ve o zamana kadar uygulamayı kapatmayın.',
  'tovima.state.persistence.lossTitle': 'Kayıtlı veriler okunamadı',
  'tovima.state.persistence.lossMessage':
    'Bu cihazda kayıtlı verilerin bir kısmı açılamadı. Silinmedi, kenara ayrıldı. Lütfen son değişikliklerinizin yerinde olup olmadığına bakın.',

  'tovima.categories.waste': 'İsraf',
  'tovima.categories.quality': 'kalite',
  'tovima.categories.cost': 'Maliyet',
  'tovima.categories.efficiency_or_time': 'Verimlilik / Zaman',
  'tovima.categories.work_environment': 'Çalışma ortamı',
  'tovima.categories.employee_engagement': 'Çalışan bağlılığı',
  'tovima.categories.health_and_safety': 'İş sağlığı ve güvenliği',
  'tovima.categories.sustainability': 'Sürdürülebilirlik',
  'tovima.categories.customer_service': 'Müşteri hizmetleri',
  'tovima.categories.revenue_and_sales': 'Gelir ve satış',
  'tovima.categories.new_product': 'Yeni ürün',
  'tovima.categories.other': 'Diğer',
  'tovima.categories.security': 'Güvenlik',
  'tovima.categories.behavioral_based_safety': 'Davranış odaklı güvenlik',

  'tovima.situationTypes.5s': '5S',
  'tovima.situationTypes.5s__sort': 'Gereksiz malzeme (Ayıkla)',
  'tovima.situationTypes.5s__set_in_order': 'Yerinde olmayan eşya (Düzenle)',
  'tovima.situationTypes.5s__scrub': 'Kirli alan (Temizle)',
  'tovima.situationTypes.5s__standardize': 'Standart yok (Standartlaştır)',
  'tovima.situationTypes.5s__sustain': 'Standarda uyulmuyor (Sürdür)',
  'tovima.situationTypes.safety_hazard': 'Güvenlik riski',
  'tovima.situationTypes.safety_hazard__minor': 'Düşük risk (Küçük)',
  'tovima.situationTypes.safety_hazard__normal': 'Orta risk (Normal)',
  'tovima.situationTypes.safety_hazard__critical': 'Yüksek risk (Kritik)',
  'tovima.situationTypes.safety_hazard__safety_preventive_action': 'Önleyici güvenlik faaliyeti',
  'tovima.situationTypes.equipment_abnormality': 'Ekipman anormalliği',
  'tovima.situationTypes.equipment_abnormality__minor_flaw': 'Küçük kusur',
  'tovima.situationTypes.equipment_abnormality__unfulfilled_basic_condition':
    'Sağlanmayan temel koşul',
  'tovima.situationTypes.equipment_abnormality__inaccessible_place': 'Ulaşılması zor yer',
  'tovima.situationTypes.equipment_abnormality__contamination_source': 'Kirlilik kaynağı',
  'tovima.situationTypes.equipment_abnormality__quality_defect': 'Kalite hatası',
  'tovima.situationTypes.equipment_abnormality__unnecessary_equipment': 'Gereksiz ekipman',
  'tovima.situationTypes.equipment_abnormality__unsafe_place': 'Güvensiz durum veya davranış',
  'tovima.situationTypes.operations': 'Operasyon',
  'tovima.situationTypes.operations__lessons_learned': 'Alınan dersler',
  'tovima.situationTypes.operations__quality_near_miss': 'Kalitede ramak kala',
  'tovima.situationTypes.quality_defects': 'Kalite hataları',
  'tovima.situationTypes.quality_defects__appearance': 'Görünüm',
  'tovima.situationTypes.quality_defects__function': 'Çalışmıyor',
  'tovima.situationTypes.quality_defects__loose': 'Gevşek',
  'tovima.situationTypes.quality_defects__missing': 'Eksik',
  'tovima.situationTypes.quality_defects__mutilation': 'Hasarlı',
  'tovima.situationTypes.quality_defects__noise': 'Ses',
  'tovima.situationTypes.quality_defects__wrong_option_seat': 'Yanlış koltuk seçeneği',
  'tovima.situationTypes.quality_defects__wrong_part': 'Yanlış parça',

  'tovima.routineDefinitionTypes.5s_audit': '5S denetimi',
  'tovima.routineDefinitionTypes.maintenance': 'Bakım',
  'tovima.routineDefinitionTypes.gemba': 'Gemba turu',
  'tovima.routineDefinitionTypes.quality_control': 'Kalite kontrol',
  'tovima.routineDefinitionTypes.communication': 'İletişim',

  'tovima.routineDefinitionFrequencies.daily': 'Günlük',
  'tovima.routineDefinitionFrequencies.weekly': 'Haftalık',
  'tovima.routineDefinitionFrequencies.monthly': 'Aylık',

  'tovima.routineDefinitions.LegacyRoutine.name': 'Eski rutinler',
  'tovima.routineDefinitions.LegacyRoutine.description':
    'Bu bölümde, operasyonel rutinlerin alfa sürümünde Mart-Haziran 2021 arasında yapılan tüm rutinleri ve bulguları bulabilirsiniz.\n\nSorularınız için lütfen bize ulaşın.',

  'tovima.urls.termsOfService.termsOfServiceURL': '{website}/terms-of-service/',

  'tovima.urls.privacyPolicy.privacyPolicyURL': '{website}/privacy-policy',

  'tovima.shared.apply': 'Uygula',
  'tovima.shared.assignees': 'Sorumlular',
  'tovima.shared.cancel': 'İptal',
  'tovima.shared.categories': 'Kategoriler',
  'tovima.shared.close': 'Kapat',
  'tovima.shared.description': 'Açıklama',
  'tovima.shared.delete': 'Sil',
  'tovima.shared.edit': 'Düzenle',
  'tovima.shared.error': 'Hata',
  'tovima.shared.evidence': 'Fotoğraflar',
  'tovima.shared.location': 'Konum',
  'tovima.shared.next': 'İleri',
  'tovima.shared.notes': 'Notlar',
  'tovima.shared.save': 'Kaydet',
  'tovima.shared.search': 'Ara',
  'tovima.shared.start': 'Başla',
  'tovima.shared.tags': 'Etiketler',
  'tovima.shared.team': 'Takım',
  'tovima.shared.translate': 'Çevir',
  'tovima.shared.translated': 'Orijinal dilinde gör',
  'tovima.sagas.translations.errorMessage': 'Metin çevrilemedi, lütfen tekrar deneyin.',
  'tovima.shared.translatingComment': 'Yorum çevriliyor',
  'tovima.shared.loadingComment': 'Yorum yükleniyor...',

  'tovima.shared.languages.en': 'İngilizce',
  'tovima.shared.languages.es': 'İspanyolca',
  'tovima.shared.languages.de': 'Almanca',
  'tovima.shared.languages.fr': 'Fransızca',
  'tovima.shared.languages.it': 'İtalyanca',
  'tovima.shared.languages.ja': 'Japonca',
  'tovima.shared.languages.ko': 'Korece',
  'tovima.shared.languages.pt': 'Portekizce',
  'tovima.shared.languages.ru': 'Rusça',
  'tovima.shared.languages.tr': 'Türkçe',
  'tovima.shared.languages.uk': 'Ukraynaca',
  'tovima.shared.languages.ar': 'Arapça',
  'tovima.shared.languages.eu': 'Baskça',
  'tovima.shared.languages.la': 'Latince',
  'tovima.shared.languages.af': 'Afrikaanca',
  'tovima.shared.languages.bg': 'Bulgarca',
  'tovima.shared.languages.ca': 'Katalanca',
  'tovima.shared.languages.cs': 'Çekçe',
  'tovima.shared.languages.cy': 'Galce',
  'tovima.shared.languages.da': 'Danca',
  'tovima.shared.languages.el': 'Yunanca',
  'tovima.shared.languages.et': 'Estonca',
  'tovima.shared.languages.fa': 'Farsça',
  'tovima.shared.languages.fi': 'Fince',
  'tovima.shared.languages.he': 'İbranice',
  'tovima.shared.languages.hr': 'Hırvatça',
  'tovima.shared.languages.hu': 'Macarca',
  'tovima.shared.languages.id': 'Endonezce',
  'tovima.shared.languages.is': 'İzlandaca',
  'tovima.shared.languages.km': 'Kmerce',
  'tovima.shared.languages.lt': 'Litvanca',
  'tovima.shared.languages.lv': 'Letonca',
  'tovima.shared.languages.mn': 'Moğolca',
  'tovima.shared.languages.nb': 'Norveççe',
  'tovima.shared.languages.nl': 'Felemenkçe',
  'tovima.shared.languages.nn': 'Norveççe',
  'tovima.shared.languages.pl': 'Lehçe',
  'tovima.shared.languages.ro': 'Rumence',
  'tovima.shared.languages.sk': 'Slovakça',
  'tovima.shared.languages.sl': 'Slovence',
  'tovima.shared.languages.sr': 'Sırpça',
  'tovima.shared.languages.sv': 'İsveççe',
  'tovima.shared.languages.th': 'Tayca',
  'tovima.shared.languages.vi': 'Vietnamca',
  'tovima.shared.languages.zh': 'Çince',

  'tovima.shared.teskTypes.quickAction': 'Hızlı eylem',
  'tovima.shared.teskTypes.improvementIdea': 'İyileştirme Fikri',

  'tovima.shared.routines.address': 'Çöz',
  'tovima.shared.routines.assignedToYou': 'Size atandı',
  'tovima.shared.routines.findingDueDate': 'Son tarih: {formattedDate}',
  'tovima.shared.routines.findings': 'Bulgular',
  'tovima.shared.routines.executions': 'Yapılanlar',
  'tovima.shared.routines.noDueDate': 'Son tarih yok',
  'tovima.shared.routines.notAssigned': 'Atanmadı',
  'tovima.shared.routines.noFindings': 'Bulgu yok',
  'tovima.shared.routines.noExecutions': 'Henüz yapılmadı',
  'tovima.shared.routines.totalCompletedFindings':
    '{totalCompletedFindings} / {totalFindings} bulgu çözüldü',

  'tovima.shared.status.completed': 'Tamamlandı',
  'tovima.shared.status.failed': 'Öğrenilmiş',
  'tovima.shared.status.implemented': 'Tamamlandı',
  'tovima.shared.status.inProgress': 'Devam etmekte',
  'tovima.shared.status.learned': 'Öğrenilmiş',
  'tovima.shared.status.notImplemented': 'Uygulanmadı',
  'tovima.shared.status.unknown': 'Durum bilinmiyor',
  'tovima.shared.status.validated': 'Onaylandı',

  'tovima.shared.timeUnits.weeks':
    '{value, select, null {hafta} other {{value, plural, other {# hafta}}}}{isMonthly, select, true { / ay} false {}}',
  'tovima.shared.timeUnits.days':
    '{value, select, null {gün} other {{value, plural, other {# gün}}}}{isMonthly, select, true { / ay} false {}}',
  'tovima.shared.timeUnits.hours':
    '{value, select, null {saat} other {{value, plural, other {# saat}}}}{isMonthly, select, true { / ay} false {}}',
  'tovima.shared.timeUnits.minutes':
    '{value, select, null {dakika} other {{value, plural, other {# dakika}}}}{isMonthly, select, true { / ay} false {}}',
});
