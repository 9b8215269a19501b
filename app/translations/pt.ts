/*
 * Supplies the Portuguese interface text as one flat table from message id to string, which goes
 * through messageCatalog and leaves as the default export. Ids are dotted paths that group strings
 * by screen, component, saga or shared vocabulary, so the same wording can appear under several
 * ids and has to be changed at each one. Values are either plain text or ICU message patterns,
 * whose braces hold arguments, plurals and selects to be filled in when the message is formatted.
 * The table holds no logic, and entry order carries no meaning as long as ids stay unique, since a
 * repeated key in an object literal keeps the last value.
 */
import { messageCatalog } from 'app/utils/messages';

export default messageCatalog({
  'tovima.components.Chip.remove': 'Remover {value}',

  'tovima.components.CommentCoposer.invalidCharacterError':
    "Remova o caractere '{invalidCharacter}' para continuar",
  'tovima.components.CommentCoposer.addCommentTextInputPlaceholder':
    'Adicione um comentário. Para marcar alguém, digite “@” e o nome.',
  'tovima.components.CommentCoposer.missingAccountOption': 'Não encontrou alguém? Saiba mais',
  'tovima.containers.ChallengeCommentsList.notAvailableOffline':
    'Você não pode comentar enquanto estiver offline.',

  'tovima.components.ComposerBar.send': 'Enviar',

  'tovima.components.DatePicker.doneLabel': 'Concluir',

  'tovima.components.DueDatePicker.clear': 'Remover prazo',
  'tovima.components.DueDatePicker.dueDate': 'Prazo',
  'tovima.components.DueDatePicker.expirationTime': 'Horário limite',

  'tovima.components.EditTeskStepProperty.invalidCharacterError':
    "Remova o caractere '{invalidCharacter}' para continuar",
  'tovima.components.EditTeskStepProperty.matMatches': '+9',
  'tovima.components.EditTeskStepProperty.addImage': 'Adicionar foto',
  'tovima.components.EditTeskStepProperty.similarItems':
    '{totalMatches, plural, =1 {Uma Ideia de melhoria semelhante} other {# Ideias de melhoria semelhantes}}',

  'tovima.components.FindingAddressAlert.quickActionMessage':
    'Para não perder o que você aprendeu, vamos criar uma Ação Rápida quando você marcar esta descoberta como resolvida.',
  'tovima.components.FindingAddressAlert.improvementIdeaMessage':
    'Para tratar esta descoberta, vamos criar uma Ideia de melhoria e guiar você passo a passo.',

  'tovima.components.FindingItem.noDueDate': 'Sem prazo',
  'tovima.components.FindingItem.findingDueDate': 'Prazo: {formattedDate}',
  'tovima.components.FindingItem.notAssigned': 'Não atribuído',
  'tovima.components.FindingItem.assignedToYou': 'Atribuído a você',

  'tovima.components.Header.back': 'Voltar',
  'tovima.components.Header.filters': 'Filtros',
  'tovima.components.Header.options': 'Opções',
  'tovima.components.Header.refresh': 'Atualizar',

  'tovima.containers.TezkViewScreen.owner': 'Proprietário',
  'tovima.containers.TezkViewScreen.coach': 'Coach',
  'tovima.containers.TezkViewScreen.collaborator': 'Colaborador',
  'tovima.containers.TezkViewScreen.addTeam': 'Adicionar equipe',
  'tovima.components.ItemHeader.menu': 'Menu',

  'tovima.components.MediaStrip.add': 'Adicionar foto',
  'tovima.components.MediaStrip.photo': 'Foto {number}',

  'tovima.components.NotFoundComponent.title': 'Não há conteúdo para mostrar',
  'tovima.components.NotFoundComponent.content': 'O conteúdo que você procura foi excluído',

  'tovima.components.PhotoEditor.done': 'Concluir',
  'tovima.components.PhotoEditor.freeShape': 'Livre',
  'tovima.components.PhotoEditor.mirror': 'Espelhar',
  'tovima.components.PhotoEditor.reset': 'Redefinir',
  'tovima.components.PhotoEditor.turn': 'Girar',
  'tovima.components.PhotoEditor.draw': 'Desenhar',
  'tovima.components.PhotoEditor.undo': 'Desfazer',
  'tovima.components.PhotoEditor.red': 'Vermelho',
  'tovima.components.PhotoEditor.yellow': 'Amarelo',
  'tovima.components.PhotoEditor.blue': 'Azul',
  'tovima.components.PhotoEditor.white': 'Branco',
  'tovima.components.PhotoEditor.black': 'Preto',

  'tovima.components.Picker.doneLabel': 'Concluir',
  'tovima.components.Picker.placeholder': 'Selecione uma opção...',

  'tovima.components.RefreshButton.refresh': 'Atualizar',

  'tovima.components.RoutineItem.creationDateLabel': 'Início: {humanizedDate}',
  'tovima.components.RoutineItem.completionDateLabel': 'Conclusão: {humanizedDate}',
  'tovima.components.RoutineItem.noTypeLabel': 'Sem tipo',

  'tovima.components.SearchBar.clear': 'Limpar busca',
  'tovima.components.SearchBar.filters': 'Filtros',

  'tovima.containers.SyncStatusBadge.errorTitle': 'Algo deu errado',
  'tovima.containers.SyncStatusBadge.errorMessage':
    'Ocorreu um erro durante a sincronização.\n\nDetalhes: {details}',
  'tovima.containers.SyncStatusBadge.goesOnMessage': 'O aplicativo continua tentando sozinho.',
  'tovima.containers.SyncStatusBadge.retryButton': 'Tentar de novo',
  'tovima.containers.SyncStatusBadge.cancelButton': 'Cancelar',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationTitle': 'Conteúdo offline',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationMessage':
    'Sem acesso à internet, este conteúdo ficou salvo no seu celular.\n\nAssim que houver uma conexão estável, ele será enviado e você poderá compartilhá-lo com a sua equipe.',

  'tovima.containers.TeamListScreen.TeamListItem.members':
    '{number, plural, =1 {um membro} other {# membros}}',
  'tovima.containers.TeamListScreen.TeamListItem.leader': 'Líder',

  'tovima.components.TeskFeedCard.like': 'Curtir, {total}',
  'tovima.components.TeskFeedCard.comments': 'Comentários, {total}',
  'tovima.components.TeskFeedCard.share': 'Compartilhar, {total}',

  'tovima.components.NotLoaded.title': 'Não foi possível carregar',
  'tovima.components.NotLoaded.offline': 'Conecte-se à internet e tente novamente.',
  'tovima.components.NotLoaded.retry': 'Tentar de novo',
  'tovima.components.TeskOfflineState.title': 'Não foi possível carregar o Tesk',
  'tovima.components.TeskOfflineState.message':
    'Conexão limitada ou indisponível.\nTente novamente mais tarde.',

  'tovima.components.TranslatedContentIndicator.translatedTitle': 'Idioma original: {language}',

  'tovima.components.commentCard.translateComment': 'Traduzir comentário',
  'tovima.components.commentCard.seeOriginal': 'Ver original ( {lang} )',
  'tovima.components.commentCard.replyButton': 'Responder',

  'tovima.hocs.withDiscardChangesConfirmation.discardChanges': 'Descartar alterações',
  'tovima.hocs.withDiscardChangesConfirmation.discardMessage':
    'Suas últimas alterações serão perdidas. Não é possível desfazer esta ação.',
  'tovima.hocs.withDiscardChangesConfirmation.saveChangesOptions': 'Salvar e fechar',

  'tovima.hocs.withImagePicking.errorTitle': 'Não foi possível processar a foto',
  'tovima.hocs.withImagePicking.errorMessage': 'Tente novamente.',
  'tovima.hocs.withImagePicking.errorPickingImageTitle': 'Erro ao selecionar a foto da galeria',
  'tovima.hocs.withImagePicking.errorPickingImageMessage': 'Mensagem: {errorMessage}',
  'tovima.hocs.withImagePicking.deleteConfirmationTitle': 'Excluir foto?',
  'tovima.hocs.withImagePicking.deleteConfirmationMessage':
    'Tem certeza de que deseja excluir esta foto?',
  'tovima.hocs.withImagePicking.deleteButton': 'Excluir',
  'tovima.hocs.withImagePicking.cancelButton': 'Cancelar',

  'tovima.hocs.withImagesManagement.errorTitle': 'Não foi possível processar a foto',
  'tovima.hocs.withImagesManagement.errorMessage': 'Tente novamente.',
  'tovima.hocs.withImagesManagement.errorPickingImageTitle': 'Erro ao selecionar a foto da galeria',
  'tovima.hocs.withImagesManagement.errorPickingImageMessage': 'Detalhes: {errorMessage}',
  'tovima.hocs.withImagesManagement.errorImageSizeMessage':
    'A foto escolhida tem mais de {maxImageSize} MB.\nTente com outra.',
  'tovima.hocs.withImagesManagement.deleteConfirmationTitle': 'Excluir foto?',
  'tovima.hocs.withImagesManagement.deleteConfirmationMessage':
    'Tem certeza de que deseja excluir esta foto?',
  'tovima.hocs.withImagesManagement.deleteButton': 'Excluir',
  'tovima.hocs.withImagesManagement.cancelButton': 'Cancelar',
  'tovima.hocs.withImagesManagement.takePhoto': 'Tirar foto',
  'tovima.hocs.withImagesManagement.selectFromGallery': 'Escolher da galeria',

  'tovima.containers.AccountLocation.businessUnitLabel': 'Unidade de Negócio',
  'tovima.containers.AccountLocation.countryLabel': 'País',
  'tovima.containers.AccountLocation.siteLabel': 'Planta',
  'tovima.containers.AccountLocation.continueButton': 'Continuar',

  'tovima.containers.AccountSelector.noResults': 'Nenhum usuário encontrado',
  'tovima.containers.AccountSelector.searchTermNoResult':
    'Não encontramos nenhum resultado para “ {searchInputText} ”.',
  'tovima.containers.AccountSelector.inactiveUsersMessage':
    'você selecionou pelo menos um usuário inativo.',
  'tovima.containers.AccountSelector.inactiveUsersTitle': 'Usuários inativos: ',
  'tovima.containers.AccountSelector.inactiveUsersActionClose': 'Fechar',
  'tovima.containers.AccountSelector.teamBannnerMessage':
    'Mostrando os membros da equipe " {teamName} ". Se você procura outra pessoa, use a barra de busca acima.',

  'tovima.containers.AddTeskTeam.coach': 'Coach',
  'tovima.containers.AddTeskTeam.collaborator': 'Colaborador',
  'tovima.containers.AddTeskTeam.title': 'Equipe',
  'tovima.containers.AddTeskTeam.mainAction': 'Salvar',
  'tovima.containers.AddTeskTeam.searchInputPlaceholder': 'Nome ou e-mail',
  'tovima.containers.AddTeskTeam.coachLoadBalance':
    'Treinando {currentLoad} {maxLoad, plural, =0 {tesks} one {de # tesk} other {de # tesks}}',
  'tovima.containers.AddTeskTeam.collaboratorLimitMessage':
    'Você pode adicionar no máximo 5 colaboradores',
  'tovima.containers.AddTeskTeam.noResults': 'Nenhum usuário encontrado',
  'tovima.containers.AddTeskTeam.searchTermNoResult':
    'Não encontramos nenhum resultado para "{searchTerm}".',
  'tovima.containers.AddTeskTeam.inactiveUsersMessage':
    'você selecionou pelo menos um usuário inativo.',
  'tovima.containers.AddTeskTeam.inactiveUsersTitle': 'Usuários inativos: ',
  'tovima.containers.AddTeskTeam.inactiveUsersActionClose': 'Fechar',
  'tovima.containers.AddTeskTeam.showingTeamMembersMessage':
    'Agora a lista mostra primeiro os membros da sua equipe. Para adicionar outra pessoa, procure o nome na barra de busca.',
  'tovima.containers.AddTeskTeam.showingTeamMembersActionClose': 'Ok',

  'tovima.containers.Camera.errorTakingPhotoTitle': 'Erro ao tirar a foto',
  'tovima.containers.Camera.tryAgainMessage': 'Tente novamente.',
  'tovima.containers.Camera.errorPermissionTitle':
    'Precisamos da sua permissão para tirar e salvar fotos',
  'tovima.containers.Camera.flash':
    'Flash: {flashMode, select, on {ligado} off {desligado} other {automático}}',
  'tovima.containers.Camera.switchCamera': 'Trocar câmera',

  'tovima.containers.ChallengeFormScreen.createTitle': 'Criar novo desafio',
  'tovima.containers.ChallengeFormScreen.create': 'Criar',
  'tovima.containers.ChallengeFormScreen.editTitle': 'Editar desafio',
  'tovima.containers.ChallengeFormScreen.edit': 'Atualizar',
  'tovima.containers.ChallengeFormScreen.save': 'Salvar',
  'tovima.containers.ChallengeFormScreen.attributes': 'Atributos',
  'tovima.containers.ChallengeFormScreen.tags': 'Etiquetas',
  'tovima.containers.ChallengeFormScreen.challengeName': 'Nome*',
  'tovima.containers.ChallengeFormScreen.category': 'Categoria',
  'tovima.containers.ChallengeFormScreen.objective': 'Objetivo',
  'tovima.containers.ChallengeFormScreen.kpi': 'KPI',
  'tovima.containers.ChallengeFormScreen.startDate': 'Data de início',
  'tovima.containers.ChallengeFormScreen.finishDate': 'Data de término*',
  'tovima.containers.ChallengeFormScreen.description': 'Descrição',
  'tovima.containers.ChallengeFormScreen.addRewards': 'Adicionar recompensas',
  'tovima.containers.ChallengeFormScreen.rewards': 'Recompensas',
  'tovima.containers.ChallengeFormScreen.attributesCounter':
    '{attributeName}{attributesCount, plural, =1 {} other { e {attributesCountMinusOne} mais}}',
  'tovima.containers.ChallengeFormScreen.creatingChallenge': 'Criando o seu desafio',
  'tovima.containers.ChallengeFormScreen.updatingChallenge': 'Atualizando o seu desafio',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesText1':
    'Ainda não há objetivos. Você pode adicionar um nas configurações da organização, na versão web.',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesLabelText': 'Objetivo',
  'tovima.containers.ChallengeFormScreen.invalidCharacterError':
    "Remova o caractere '{invalidCharacter}' para continuar",

  'tovima.containers.ChallengeSettingsLocation.applyButton': 'Aplicar',

  'tovima.containers.ChallengeSettingsTags.applyButton': 'Aplicar',

  'tovima.containers.ChallengeCommentsList.noCommentsFoundTitle':
    'Este desafio não tem comentários',

  'tovima.containers.ChallengeInfo.status.active': 'Ativo',
  'tovima.containers.ChallengeInfo.status.startsSoon': 'Começa em breve',
  'tovima.containers.ChallengeInfo.status.closed': 'Encerrado',
  'tovima.containers.ChallengeInfo.startDate': 'Data de início',
  'tovima.containers.ChallengeInfo.finishDate': 'Data de término',
  'tovima.containers.ChallengeInfo.description': 'Descrição',
  'tovima.containers.ChallengeInfo.owner': 'Proprietário',
  'tovima.containers.ChallengeInfo.kpi': 'KPI',
  'tovima.containers.ChallengeInfo.category': 'Categoria',
  'tovima.containers.ChallengeInfo.objective': 'Objetivo',
  'tovima.containers.ChallengeInfo.location': 'Localização',
  'tovima.containers.ChallengeInfo.tags': 'Etiquetas',
  'tovima.containers.ChallengeInfo.rewards': 'Recompensas',

  'tovima.containers.ChallengesTeskList.emptyStateTitle': 'Este desafio não tem Tesks',

  'tovima.containers.ChallengeViewScreen.edit': 'Editar',
  'tovima.containers.ChallengeViewScreen.tesks': 'Tesks',
  'tovima.containers.ChallengeViewScreen.comments': 'Comen\u00adtários',
  'tovima.containers.ChallengeViewScreen.info': 'Info',
  'tovima.containers.ChallengeViewScreen.delete': 'Excluir',
  'tovima.containers.ChallengeViewScreen.cancel': 'Cancelar',
  'tovima.containers.ChallengeViewScreen.addNewTesk': 'Adicionar um novo Tesk',
  'tovima.containers.ChallengeViewScreen.isDeleting': 'Excluindo o seu desafio',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationTitle': 'Excluir desafio?',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationMessage':
    'Tem certeza de que deseja excluir este desafio?',
  'tovima.containers.ChallengeViewScreen.noChallenge': 'Desafio não encontrado',
  'tovima.containers.ChallengeViewScreen.challengeHasBeenRemoved':
    'O desafio que você procura foi excluído.',

  'tovima.containers.ConfirmAccountLocationScreen.headerTitle':
    'Confirme a sua localização para continuar no Mendu',
  'tovima.containers.ConfirmAccountLocationScreen.logout': 'Sair',

  'tovima.containers.ConnectivityIndicator.offlineTitle': 'Offline',

  'tovima.containers.CreateImprovementIdeaScreen.title': 'Criar Ideia de melhoria',
  'tovima.containers.CreateImprovementIdeaScreen.createButton': 'Criar',
  'tovima.containers.CreateImprovementIdeaScreen.placeholder': 'Título da sua Ideia de melhoria',

  'tovima.containers.CreateQuickAction.title': 'Criar Ação Rápida',
  'tovima.containers.CreateQuickAction.createButton': 'Criar',
  'tovima.containers.CreateTesk.titleMissing': 'Falta o título.',
  'tovima.containers.CreateQuickAction.placeholder': 'Título da sua Ação Rápida',

  'tovima.components.InputFinancial.status.monthlyLabel': '/ mês',

  'tovima.containers.ProfileLocationsScreen.applyButton': 'Aplicar',

  'tovima.Profile.EditPersonalInformation.title': 'Dados pessoais',
  'tovima.Profile.EditPersonalInformation.save': 'Salvar',
  'tovima.Profile.EditPersonalInformation.firstNameLabel': 'Nome',
  'tovima.Profile.EditPersonalInformation.firstNamePlaceholder': 'Marina',
  'tovima.Profile.EditPersonalInformation.lastNameLabel': 'Sobrenome',
  'tovima.Profile.EditPersonalInformation.lastNamePlaceholder': 'Souza',
  'tovima.Profile.EditPersonalInformation.nicknameLabel': 'Apelido',
  'tovima.Profile.EditPersonalInformation.nicknamePlaceholder': 'Nina',
  'tovima.Profile.EditPersonalInformation.emailLabel': 'E-mail',
  'tovima.Profile.EditPersonalInformation.jobPositionLabel': 'Cargo',
  'tovima.Profile.EditPersonalInformation.jobPositionPlaceholder': 'Supervisor de montagem',
  'tovima.Profile.EditPersonalInformation.employeIdLabel': 'Matrícula',
  'tovima.Profile.EditPersonalInformation.employeeIdPlaceholder': '153682',
  'tovima.Profile.EditPersonalInformation.locationLabel': 'Localização',
  'tovima.Profile.EditPersonalInformation.tagsLabel': 'Etiquetas',
  'tovima.Profile.EditPersonalInformation.requiredField': 'Este campo é obrigatório.',
  'tovima.Profile.EditPersonalInformation.invalidCharacterError':
    "Remova o caractere '{invalidCharacter}' para continuar",

  'tovima.containers.ProfileTags.applyButton': 'Aplicar',

  'tovima.containers.Profile.EditSkills.editSkills': 'Editar habilidades',
  'tovima.containers.Profile.EditSkills.save': 'Salvar',
  'tovima.containers.Profile.EditSkills.addANewSkill': 'Nova habilidade',
  'tovima.containers.Profile.EditSkills.addButton': 'Adicionar',
  'tovima.containers.Profile.EditSkills.skillAlreadyExists': 'Esta habilidade já existe',
  'tovima.containers.Profile.EditSkills.invalidCharacterError':
    "Remova o caractere '{invalidCharacter}' para continuar",

  'tovima.components.EditTextProperty.invalidCharacterError':
    "Remova o caractere '{invalidCharacter}' para continuar",

  'tovima.containers.TeskCard.challengeStarts': 'Começa {formattedDate}',
  'tovima.containers.TeskCard.challengeEnds': 'Termina {formattedDate}',
  'tovima.containers.TeskCard.challengeClosed': 'Encerrado {formattedDate}',
  'tovima.containers.TeskCard.tesk': '{tesksQty, plural, one {# tesk} other {# tesks}}',

  'tovima.containers.ExplorerScreen.tesksTabTitle': 'Tesks',
  'tovima.containers.ExplorerScreen.challengesTabTitle': 'Desafios',
  'tovima.containers.ExplorerScreen.usersTabTitle': 'Usuários',

  'tovima.containers.ExplorerScreen.ListEmptyState.title': 'Ainda não há nada para mostrar',
  'tovima.containers.ExplorerScreen.ListEmptyState.message':
    'Comece criando um Tesk ou participando de um desafio',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchTitle': 'Nenhum resultado encontrado',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchMessage':
    'Tente buscar com outras palavras',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineTitle': 'Nenhum resultado encontrado',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineMessage':
    'Nenhum resultado nos dados salvos no celular.\nConecte-se à internet e tente novamente.',

  'tovima.containers.FilterTeskScreen.filtersTabTitle': 'Filtros',
  'tovima.containers.FilterTeskScreen.groupsTabTitle': 'Grupos',
  'tovima.containers.FilterTeskScreen.header.apply': 'Aplicar',

  'tovima.containers.FilterTeskScreen.GroupRow.details': 'Detalhes de {title}',

  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateTitle': 'Nada por aqui...',
  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateText': 'Não há grupos para mostrar',
  'tovima.containers.FilterTeskScreen.GroupsTab.alreadySelectedFilter':
    'Ao selecionar um grupo, o filtro anterior será removido e a lista de Tesks será atualizada.',

  'tovima.containers.FilterTeskScreen.WarningBanner.close': 'Fechar',

  'tovima.containers.FilterTeskScreen.FiltersTab.group': 'Grupo',
  'tovima.containers.FilterTeskScreen.FiltersTab.myTeams': 'Minhas equipes',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType': 'Tipo de Tesk',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.improvementIdea': 'Ideia de melhoria',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.quickAction': 'Ação Rápida',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.all': 'Todos',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition': 'Status',
  'tovima.containers.FilterTeskScreen.FiltersTab.category': 'Categoria',
  'tovima.containers.FilterTeskScreen.FiltersTab.myrole': 'Meu papel',
  'tovima.containers.FilterTeskScreen.FiltersTab.area': 'Área',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.inprogress': 'Em progresso',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.readytoimplement': 'Não implementado',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.learned': 'Aprendido',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.completed': 'Concluído',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.mytesks': 'Sou proprietário',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.coaching': 'Sou Coach',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.collaborate': 'Sou colaborador',
  'tovima.containers.FilterTeskScreen.FiltersTab.alreadySelectedGroup':
    'Ao selecionar um filtro, o grupo anterior será removido e a lista de Tesks será atualizada.',

  'tovima.containers.FindingScreen.AddressFindingScreen.whatDidYouDo': 'O que você fez?',
  'tovima.containers.FindingScreen.AddressFindingScreen.addressFinding': 'Tratar achado',
  'tovima.containers.FindingScreen.AddressFindingScreen.markAsResolved': 'Marcar como resolvido',
  'tovima.containers.FindingScreen.AddressFindingScreen.syncPending':
    'Para ser marcado como resolvido, este achado precisa ser sincronizado antes.',
  'tovima.containers.FindingScreen.AddressFindingScreen.creatingTesk': 'Criando o seu Tesk...',
  'tovima.containers.FindingScreen.AddressFindingScreen.invalidCharacterError':
    "Remova o caractere '{invalidCharacter}' para continuar",

  'tovima.containers.FindingAssigneesScreen.accountsLimitMessage':
    'Você pode adicionar no máximo {limit} responsáveis',

  'tovima.containers.FindingScreen.EditFindingScreen.editFinding': 'Editar achado',
  'tovima.containers.FindingScreen.EditFindingScreen.situation': 'Nome do achado',
  'tovima.containers.FindingScreen.EditFindingScreen.selectOption': 'Selecionar responsáveis',
  'tovima.containers.FindingScreen.EditFindingScreen.resolutionFlow': 'Forma de resolução',
  'tovima.containers.FindingScreen.EditFindingScreen.invalidCharacterError':
    "Remova o caractere '{invalidCharacter}' para continuar",
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundTitle':
    'Este achado foi atualizado',
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundMessage':
    'O achado que você procura já foi sincronizado e seus dados não estão mais disponíveis aqui.',

  'tovima.containers.FindingScreen.OfflineAlert.alertDescription':
    'Ops, você está sem conexão.\nAlgumas funções podem não estar disponíveis offline.',
  'tovima.containers.FindingScreen.OfflineAlert.learnMore': 'Saiba mais',

  'tovima.containers.FindingScreen.deleteFindingConfirmationTitle': 'Excluir achado?',
  'tovima.containers.FindingScreen.deleteFindingConfirmationMessage':
    'Este item será excluído imediatamente. Não é possível desfazer esta ação.',
  'tovima.containers.FindingScreen.completedAlertText':
    'Este achado já foi resolvido. Toque aqui para ver o resultado.',
  'tovima.containers.FindingScreen.inProgressAlertText':
    'Este achado está sendo resolvido. Toque aqui para acompanhar.',
  'tovima.containers.FindingScreen.findingNotFoundTitle': 'Este achado foi atualizado',
  'tovima.containers.FindingScreen.findingNotFoundMessage':
    'O achado que você procura já foi sincronizado e seus dados não estão mais disponíveis aqui.',
  'tovima.containers.FindingScreen.creatingTesk': 'Criando o seu Tesk...',

  'tovima.containers.FindingsToAddress.title': 'Achados a tratar',
  'tovima.containers.FindingsToAddress.emptyStateTitle': 'Tudo em dia!',
  'tovima.containers.FindingsToAddress.emptyStateMessage':
    'Não há mais achados a tratar.\nTenha um ótimo dia!',

  'tovima.containers.ForgotPasswordScreen.emailOrUsernameTextInputLabel': 'E-mail / usuário',
  'tovima.containers.ForgotPasswordScreen.headerTitle': 'Esqueci a senha',
  'tovima.containers.ForgotPasswordScreen.instructionsMessage':
    'Está sem senha? Vamos enviar um e-mail com as instruções para redefini-la.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordButtonTitle': 'Recuperar senha',
  'tovima.containers.ForgotPasswordScreen.fieldIsRequired': 'Obrigatório',
  'tovima.containers.ForgotPasswordScreen.emailIsInvalid': 'E-mail inválido.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordErrorModalTitle':
    'Erro ao recuperar a senha.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalTitle': 'Pronto!',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalMessage':
    'Enviamos para o seu e-mail as instruções para recuperar a senha.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordDismissModalAction': 'Fechar',
  'tovima.containers.ForgotPasswordScreen.The_account_is_not_a_valid_account':
    'O e-mail informado não pertence a uma conta válida.',

  'tovima.sagas.checkAccountStatus.genericError': 'Algo deu errado. Tente novamente.',

  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.businessUnits':
    'Unidade de Negócio',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.countries': 'País',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.sites': 'Planta',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.areas': 'Área',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.products': 'Produto',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.others': 'Outros',

  'tovima.containers.HelpScreen.help_title': 'Ajuda',
  'tovima.containers.HelpScreen.help_message':
    'Se tiver algum problema ou precisar de ajuda, fale com a gente no chat ou acesse a central de ajuda, com as dúvidas mais frequentes.',
  'tovima.containers.HelpScreen.helpCenterMessage':
    'Se tiver algum problema, acesse a central de ajuda, com as dúvidas mais frequentes.',
  'tovima.containers.HelpScreen.help_center': 'Central de ajuda',
  'tovima.containers.HelpScreen.chat': 'Falar com o suporte',

  'tovima.containers.TermsOfServiceAlert.termsOfService': 'Termos de Serviço',
  'tovima.containers.TermsOfServiceAlert.message': 'Falta pouco! Para começar, aceite:',
  'tovima.containers.TermsOfServiceAlert.ourTermsOfService': 'Nossos Termos de Serviço',
  'tovima.containers.TermsOfServiceAlert.ourPrivacyPolicy': 'Nossa Política de Privacidade',
  'tovima.containers.TermsOfServiceAlert.yourOrganizationTerms':
    'Os Termos de Serviço da sua organização',
  'tovima.containers.TermsOfServiceAlert.acceptButton': 'Aceitar',
  'tovima.containers.TermsOfServiceAlert.logOutButton': 'Sair',

  'tovima.containers.MainScreen.routineCardTitle': 'Rotinas',
  'tovima.containers.MainScreen.routineCardMessage':
    'Preparar, apontar, já! Comece uma rotina e descubra o que melhorar.',
  'tovima.containers.MainScreen.routineCardAction': 'Ir para rotinas',
  'tovima.containers.MainScreen.improvementIdea': 'Ideia de melhoria',
  'tovima.containers.MainScreen.quickAction': 'Ação Rápida',
  'tovima.containers.MainScreen.challenge': 'Desafio',
  'tovima.containers.MainScreen.quickActionEmptyState':
    'Olhe ao seu redor: algo fora do lugar? Algum risco de segurança? Vamos resolver!',
  'tovima.containers.MainScreen.improvementIdeaEmptyState':
    'Sabe como deixar o seu trabalho mais fácil ou melhor? O 1% de melhoria começa aqui!',
  'tovima.containers.MainScreen.challengeEmptyState':
    'Sempre o mesmo problema? Chame a sua equipe para resolver juntos!',
  'tovima.containers.MainScreen.validateIdeas': 'Validar ideias',
  'tovima.containers.MainScreen.validateIdeasDescription':
    'Veja se você tem ideias aguardando validação.',
  'tovima.containers.MainScreen.goToValidations': 'Ir para validações',
  'tovima.containers.MainScreen.create': 'Criar',
  'tovima.containers.MainScreen.activeChallenges': 'Desafios ativos',
  'tovima.containers.MainScreen.ideasInProgress': 'Tesks em progresso',
  'tovima.containers.MainScreen.myTeamsInProgressTesks': 'Tesks em progresso das minhas equipes',
  'tovima.containers.MainScreen.offlineTesks': 'Tesks offline',
  'tovima.containers.MainScreen.findingsToAddress': 'Achados a tratar',
  'tovima.containers.MainScreen.seeAll': 'Ver tudo',
  'tovima.containers.MainScreen.ends': 'termina',
  'tovima.containers.MainScreen.hello': 'Olá, {name}!',
  'tovima.containers.MainScreen.welcomeBack': 'Que bom ter você de volta!',
  'tovima.containers.MainScreen.headerSubtitle':
    'Suas ações criam cultura. O que você vai fazer hoje?',
  'tovima.containers.MainScreen.goToProfile': 'Ir para o perfil',
  'tovima.containers.MainScreen.addPicture': 'Adicione a sua foto',
  'tovima.containers.MainScreen.lastUpdate': 'Atualizado',
  'tovima.containers.MainScreen.offlineAlert':
    'Ops, você está sem conexão. Algumas funções podem não estar disponíveis offline.',
  'tovima.containers.MainScreen.offlineLearnMore': 'Saiba mais',

  'tovima.components.ImageGallery.title': 'Foto',
  'tovima.components.ImageGallery.error': 'Ocorreu um erro ao carregar a foto.',

  'tovima.containers.AdjustTeskScreen.in_progress': 'Em progresso',
  'tovima.containers.AdjustTeskScreen.complete': 'Estágio concluído',
  'tovima.containers.AdjustTeskScreen.solution_question': 'Qual é a solução?',
  'tovima.containers.AdjustTeskScreen.solution_question_placeholder':
    'O que vai mudar no padrão, processo, checklist, projeto etc. para que esta solução se mantenha?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationLabel':
    'O que falta para implementar?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationPlaceholder':
    'Escreva por que esta solução não foi implementada.',
  'tovima.containers.AdjustTeskScreen.save_action': 'Salvar',
  'tovima.containers.AdjustTeskScreen.missing_fields_validation':
    'Campos pendentes: para continuar neste estágio, preencha os campos que faltam no estágio anterior.',
  'tovima.containers.AdjustTeskScreen.missingFieldsActionValidation': 'Ver',
  'tovima.containers.AdjustTeskScreen.suggestTitle': 'Sugerir este Tesk para outro lugar',
  'tovima.containers.AdjustTeskScreen.tagsScreenTitle': 'Sugerir Tesk para outro lugar',
  'tovima.containers.AdjustTeskScreen.completeTeskLabel': 'Marcar este Tesk como concluído',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogTitle': 'Parabéns!',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogMessage':
    'Você concluiu este Tesk. Quer adicionar os impactos?',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogOkButton': 'Ir para Revisar',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogCloseButton': 'Fechar',

  'tovima.containers.CheckTeskScreen.alertTitle': 'Marcar como aprendido?',
  'tovima.containers.CheckTeskScreen.alertMessage':
    'Se você marcar esta Tesk como aprendida, os dados dos estágios seguintes serão apagados. Deseja continuar?',
  'tovima.containers.CheckTeskScreen.alertProceed': 'Continuar',
  'tovima.containers.CheckTeskScreen.alertCancel': 'Cancelar',
  'tovima.containers.CheckTeskScreen.in_progress': 'Em progresso',
  'tovima.containers.CheckTeskScreen.complete': 'Estágio concluído',
  'tovima.containers.CheckTeskScreen.experiment_question': 'O experimento funcionou?',
  'tovima.containers.CheckTeskScreen.learn_question': 'O que você aprendeu?',
  'tovima.containers.CheckTeskScreen.placeholder':
    'É errando que se aprende. O que você faria diferente da próxima vez? O que foi inesperado?',
  'tovima.containers.CheckTeskScreen.missing_fields':
    'Campos pendentes: para continuar neste estágio, preencha os campos que faltam no estágio anterior.',
  'tovima.containers.CheckTeskScreen.missing_fields_action': 'Ver',
  'tovima.containers.CheckTeskScreen.finish_action': 'Finalizar Tesk',
  'tovima.containers.CheckTeskScreen.modal_title': 'Agora você sabe mais',
  'tovima.containers.CheckTeskScreen.modal_message':
    'O experimento não funcionou, mas hoje aprendemos algo novo.\n\nQuer criar um novo Tesk?',
  'tovima.containers.CheckTeskScreen.button_yes': 'Sim',
  'tovima.containers.CheckTeskScreen.button_no': 'Não',
  'tovima.containers.CheckTeskScreen.save': 'Salvar',

  'tovima.containers.DoTeskScreen.labelInProgress': 'Em progresso',
  'tovima.containers.DoTeskScreen.labelComplete': 'Estágio concluído',
  'tovima.containers.DoTeskScreen.title': 'O que você fez?',
  'tovima.containers.DoTeskScreen.missingFieldsMessage':
    'Para começar este estágio do Tesk, você precisa adicionar um Coach.',
  'tovima.containers.DoTeskScreen.missingFieldsAction': 'Adicionar Coach',
  'tovima.containers.DoTeskScreen.missingFieldsActionValidation': 'Ver',
  'tovima.containers.DoTeskScreen.save': 'Salvar',
  'tovima.containers.DoTeskScreen.placeholder':
    'Faça um pequeno experimento para validar a sua ideia ou parte dela. Dá para montar um protótipo ou uma simulação bem simples? Testar custa menos do que analisar!',
  'tovima.containers.DoTeskScreen.missing_fields_validation':
    'Campos pendentes: para continuar neste estágio, preencha os campos que faltam no estágio anterior.',

  'tovima.containers.TezkViewScreen.plan.problem': 'Qual é o problema?',
  'tovima.containers.TezkViewScreen.plan.problemPlaceholder':
    'Descreva de forma clara e breve o que a equipe precisa resolver. Um problema bem descrito já está meio resolvido',
  'tovima.containers.TezkViewScreen.plan.idea': 'Qual é a ideia?',
  'tovima.containers.TezkViewScreen.plan.ideaPlaceholder':
    'Como você pode reduzir, eliminar ou evitar o problema? Dá para atacar a causa raiz? Qual seria um bom primeiro passo?',
  'tovima.containers.TezkViewScreen.plan.result': 'Qual é o resultado esperado?',
  'tovima.containers.TezkViewScreen.plan.resultPlaceholder':
    'O que você espera que aconteça se a sua ideia for implementada? Descreva o benefício ou a melhoria. Dá para colocar em números?',
  'tovima.containers.TezkViewScreen.plan.inProgress': 'Em progresso',
  'tovima.containers.TezkViewScreen.plan.complete': 'Estágio concluído',
  'tovima.containers.TezkViewScreen.plan.category': 'Selecionar categorias',
  'tovima.containers.TezkViewScreen.plan.categoryScreenTitle': 'Categoria',
  'tovima.containers.TezkViewScreen.plan.next': 'Avançar',
  'tovima.containers.TezkViewScreen.plan.save': 'Salvar',

  'tovima.containers.ImprovementIdeaViewScreen.review.optionalStage': 'Opcional',
  'tovima.containers.ImprovementIdeaViewScreen.review.stageComplete': 'Estágio concluído',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetaryDescription':
    '{amount} {currency} / mês',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetarySuffix': '{currency} / mês',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionTitle':
    'Quanto os custos diminuíram?',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionLabel':
    'Quanto os custos diminuíram?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCostReductionTitle': 'Redução de custos',
  'tovima.containers.ImprovementIdeaViewScreen.review.revenueTitle': 'Quanto a receita aumentou?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueLabel':
    'Quanto a receita aumentou, aproximadamente?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueTitle': 'Receita',
  'tovima.containers.ImprovementIdeaViewScreen.review.investmentTitle': 'Quanto foi investido?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentLabel': 'Quanto foi investido?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentTitle': 'Investimento',
  'tovima.containers.ImprovementIdeaViewScreen.review.estimationExplanationTitle':
    'Como você estimou os benefícios?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationPlaceholder':
    'Por exemplo, conte aqui tudo de bom que aconteceu ou o que poderia ter sido ainda melhor.',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationTitle':
    'Benefícios estimados',
  'tovima.containers.ImprovementIdeaViewScreen.review.categoriesTitle':
    'Como isso beneficia a empresa?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCategoriesTitle': 'Benefícios',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionTitle': 'Tempo economizado',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionLabel':
    'Quanto tempo você economizou?',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedTitle': 'Tempo investido',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedLabel':
    'Quanto tempo você investiu?',

  'tovima.containers.TezkViewScreen.teskSettings': 'Sobre',
  'tovima.containers.TezkViewScreen.share': 'Compartilhar',
  'tovima.containers.TezkViewScreen.addToChallenge': 'Adicionar a um desafio',
  'tovima.containers.TezkViewScreen.comments': 'Comentários',
  'tovima.containers.TezkViewScreen.notes': 'Notas',
  'tovima.containers.TezkViewScreen.validate': 'Validar',
  'tovima.containers.TezkViewScreen.delete': 'Excluir',
  'tovima.containers.TezkViewScreen.plan': '{context, select, pdca {Planejar} mendu {Relatar}}',
  'tovima.containers.TezkViewScreen.do': '{context, select, pdca {Fazer} mendu {Experimentar}}',
  'tovima.containers.TezkViewScreen.check': '{context, select, pdca {Checar} mendu {Verificar}}',
  'tovima.containers.TezkViewScreen.adjust': '{context, select, pdca {Ajustar} mendu {Expandir}}',
  'tovima.containers.TezkViewScreen.review': 'Revisar',
  'tovima.containers.TezkViewScreen.points': '{points, plural, one {# ponto} other {# pontos}}',
  'tovima.containers.TezkViewScreen.improvementIdea': 'Ideia de melhoria',
  'tovima.containers.TezkViewScreen.title': 'Excluir Tesk?',
  'tovima.containers.TezkViewScreen.message':
    'Tem certeza de que deseja excluir este Tesk? Não é possível desfazer esta ação.',
  'tovima.containers.TezkViewScreen.deleteButton': 'Excluir',
  'tovima.containers.TezkViewScreen.cancelButton': 'Cancelar',
  'tovima.containers.TezkViewScreen.deleteError': 'Ocorreu um problema ao excluir o seu Tesk.',
  'tovima.containers.TezkViewScreen.unsyncContentAlert':
    'Há conteúdo que ainda não foi enviado. Quando você tiver internet, as alterações serão sincronizadas.',
  'tovima.containers.TezkViewScreen.understoodUnsyncContentAlert': 'Entendi',
  'tovima.containers.TezkViewScreen.notFoundTeskTitle': 'Tesk não encontrado',
  'tovima.containers.TezkViewScreen.notFoundTeskMessage': 'O Tesk que você procura foi excluído.',
  'tovima.containers.TezkViewScreen.teskFromFindingMessage':
    'Vamos tratar esta oportunidade de melhoria: entender o problema, experimentar e aprender com ele.',
  'tovima.containers.TezkViewScreen.translatingTesk': 'Traduzindo Ideia de melhoria...',
  'tovima.containers.TezkViewScreen.loadingTesk': 'Carregando Ideia de melhoria...',

  'tovima.profileScreen.Account.language': 'Idioma',
  'tovima.profileScreen.Account.save': 'Salvar',
  'tovima.profileScreen.Account.changingLangMessage': 'Mudando o idioma...',

  'tovima.containers.LocationScreen.businessUnit': 'Unidade de Negócio',
  'tovima.containers.LocationScreen.country': 'País',
  'tovima.containers.LocationScreen.mainAction': 'Salvar',
  'tovima.containers.LocationScreen.missingFieldsMessage':
    'todos os campos de localização são obrigatórios. Preencha os que faltam.',
  'tovima.containers.LocationScreen.missingFieldsTitle': 'Campos pendentes:',
  'tovima.containers.LocationScreen.site': 'Planta',
  'tovima.containers.LocationScreen.title': 'Localização',
  'tovima.containers.LocationScreen.attributesCounter':
    '{attributeName}{attributesCount, plural, =1 {} other { e {attributesCountMinusOne} mais}}',
  'tovima.containers.LocationScreen.applyButton': 'Aplicar',

  'tovima.containers.LoginScreen.headerTitle': 'Entrar',
  'tovima.containers.LoginScreen.emailOrUsernameTextInputLabel': 'E-mail / usuário',
  'tovima.containers.LoginScreen.continueButton': 'Continuar',
  'tovima.containers.LoginScreen.loadingLabel': 'Carregando...',
  'tovima.containers.LoginScreen.fieldIsRequired': 'Este campo é obrigatório',
  'tovima.containers.LoginScreen.emailOrUsernameIsInvalid': 'E-mail ou usuário inválido',
  'tovima.containers.LoginScreen.alternativeLoginsLabel': 'ou continue com',
  'tovima.containers.LoginScreen.continueWithGoogle': 'Google',
  'tovima.containers.LoginScreen.continueWithMicrosoft': 'Microsoft',
  'tovima.containers.LoginScreen.auth0Button': 'Entrar com SSO',
  'tovima.containers.LoginScreen.helpButtonMessage': 'Precisa de ajuda?',

  'tovima.containers.MediaManagementScreen.title': 'Adicionar fotos',
  'tovima.containers.MediaManagementScreen.description':
    'Você pode adicionar {maxImages, plural, =1 {uma foto} other {até # fotos}}.',
  'tovima.containers.MediaManagementScreen.saveButton': 'Salvar',

  'tovima.containers.NotesScreen.inputPlaceholder': 'Escreva aqui as suas notas',
  'tovima.containers.NotesScreen.invalidCharacterError':
    "Remova o caractere '{invalidCharacter}' para continuar",
  'tovima.containers.NotesScreen.inputPlaceholderReadOnly': 'Não há notas para mostrar',

  'tovima.containers.NotificationsScreen.title': 'Notificações',
  'tovima.containers.NotificationsScreen.noNotifications': 'Ainda não há notificações',
  'tovima.containers.NotificationsScreen.stayTuned':
    'Fique de olho! As notificações da sua atividade vão aparecer aqui',
  'tovima.containers.NotificationsScreen.offlineStateTitle': 'Indisponível',
  'tovima.containers.NotificationsScreen.offlineStateMessage':
    'Não é possível carregar as suas notificações no modo offline.\nTente novamente quando houver uma conexão estável.',

  'tovima.components.OfflineInfo.title': 'Modo offline',
  'tovima.components.OfflineInfo.message':
    'A internet está lenta ou sem conexão. Algumas seções foram desativadas ou funcionam de forma limitada.\n\nMesmo assim, você pode criar Tesks e ver o conteúdo que já foi carregado.\n\nO que você criar fica salvo no seu celular, com um aviso de que ainda não foi sincronizado com os nossos servidores.',

  'tovima.containers.PasswordScreen.headerTitle': 'Entrar',
  'tovima.containers.PasswordScreen.passwordTextInputLabel ': 'Senha',
  'tovima.containers.PasswordScreen.fieldIsRequired': 'A senha é obrigatória',
  'tovima.containers.PasswordScreen.login': 'Entrar',
  'tovima.containers.PasswordScreen.loading': 'Carregando...',
  'tovima.containers.PasswordScreen.forgottenPassword': 'Esqueceu a senha?',
  'tovima.containers.PasswordScreen.resetPassword': 'Redefinir',

  'tovima.components.ProblemSolvingScreen.title':
    'A solução de problemas não está disponível no celular',
  'tovima.components.ProblemSolvingScreen.content':
    'Para ver mais detalhes, acesse a nossa versão web.',

  'tovima.containers.Profile.About.AboutCard.about': 'Sobre',
  'tovima.containers.Profile.About.AboutCard.location': 'Localização',
  'tovima.containers.Profile.About.AboutCard.tags': 'Etiquetas',

  'tovima.containers.Profile.About.SkillsCard.skills': 'Habilidades',
  'tovima.containers.Profile.EmptySkills.title': 'Nada por aqui...',
  'tovima.containers.Profile.EmptySkills.message':
    'Ainda não há habilidades para mostrar.\nToque em editar para adicionar as suas',
  'tovima.containers.Profile.EmptySkills.messageThirdPerson':
    'Ainda não há habilidades para mostrar.',

  'tovima.containers.Profile.EmptyLatestTesks.title': 'Ainda não há nada para mostrar',
  'tovima.containers.Profile.EmptyLatestTesks.message':
    'Para ver atividade no seu perfil, comece criando um Tesk.',
  'tovima.containers.Profile.EmptyLatestTesks.messageThirdPerson':
    'Este usuário ainda não tem atividade.',

  'tovima.containers.Profile.Activity.PerformanceCard.title': 'Conquistas',
  'tovima.containers.Profile.Activity.PerformanceCard.hightlighted': 'Tesks em destaque',
  'tovima.containers.Profile.Activity.PerformanceCard.completed': 'Tesks concluídos',
  'tovima.containers.Profile.Activity.PerformanceCard.inProgress': 'Tesks em progresso',

  'tovima.containers.Profile.Activity.lastCompletedTesks': 'Últimos Tesks concluídos',
  'tovima.containers.Profile.Activity.recentCollabors': 'Colaboradores recentes',

  'tovima.componets.ProfileTeskCard.improvementIdea': 'Ideia de melhoria',
  'tovima.componets.ProfileTeskCard.quickAction': 'Tesk de Correção',

  'tovima.containers.ProfileScreem.emptyState.title': 'Ainda não há nada para mostrar',
  'tovima.containers.ProfileScreem.emptyState.message':
    'Para ver atividade no seu perfil, comece criando um Tesk',
  'tovima.containers.ProfileScreem.emptyState.messageThirdPerson':
    'Este usuário ainda não tem atividade',

  'tovima.containers.Profile.takePicture': 'Tirar foto',
  'tovima.containers.Profile.selectPicture': 'Escolher foto',
  'tovima.containers.Profile.deletePicture': 'Excluir foto',
  'tovima.containers.Profile.deleteImageConfirmationTitle': 'Excluir foto do perfil?',
  'tovima.containers.Profile.deleteImageConfirmationMessage':
    'Tem certeza de que deseja excluir a sua foto do perfil?',
  'tovima.containers.Profile.deleteButton': 'Excluir',
  'tovima.containers.Profile.cancelButton': 'Cancelar',
  'tovima.containers.Profile.changePicture': 'Trocar foto do perfil',
  'tovima.containers.Profile.showPicture': 'Foto do perfil',
  'tovima.containers.Profile.offlineAlert':
    'Sem uma conexão estável, não é possível carregar o conteúdo mais recente do seu perfil.',
  'tovima.containers.Profile.offlineAlertThirdPerson':
    'Sem uma conexão estável, não é possível carregar o conteúdo mais recente deste perfil.',
  'tovima.containers.Profile.understoodOfflineAlert': 'Entendi',
  'tovima.containers.Profile.offlineTitle': 'Não foi possível carregar o conteúdo',
  'tovima.containers.Profile.offlineMessage':
    'Conexão limitada ou indisponível.\nTente novamente mais tarde.',
  'tovima.containers.Profile.status.pointsLabel': 'Pontos',
  'tovima.containers.Profile.status.activity': 'Atividade',
  'tovima.containers.Profile.status.myTesks': 'Tesks',
  'tovima.containers.Profile.status.aboutMe': 'Sobre',

  'tovima.containers.Profile.status.settings': 'Configurações',
  'tovima.containers.Profile.status.account': 'Conta',
  'tovima.containers.Profile.status.about': 'Sobre este app',
  'tovima.containers.Profile.status.legalInformation': 'Informações legais',
  'tovima.containers.Profile.status.termsOfService': 'Termos de Serviço',
  'tovima.containers.Profile.status.privacyPolicy': 'Política de Privacidade',
  'tovima.containers.Profile.status.version': 'Versão {version}-build.{buildVersion}',
  'tovima.containers.Profile.status.copyright': '© {year} Mendu. Todos os direitos reservados.',
  'tovima.containers.Profile.status.changePassword': 'Alterar senha',
  'tovima.containers.Profile.status.language': 'Idioma',
  'tovima.containers.Profile.status.emailNotifications': 'Notificações por e-mail',
  'tovima.containers.Profile.status.emailNotificationsText':
    'Receba por e-mail notificações de toda a atividade da sua planta.',
  'tovima.containers.Profile.status.weeklyReport': 'Relatório semanal',
  'tovima.containers.Profile.status.weeklyReportText':
    'Receba um relatório semanal da sua atividade e da atividade da sua planta.',
  'tovima.containers.Profile.status.pushNotifications': 'Notificações push',
  'tovima.containers.Profile.status.pushNotificationsText':
    'Receba notificações push em todos os celulares em que você está conectado.',
  'tovima.containers.Profile.status.shareAnalytics': 'Compartilhar dados de uso com a Mendu',
  'tovima.containers.Profile.status.shareAnalyticsText1':
    'Coletamos alguns dados da sua atividade para oferecer a melhor experiência possível.',
  'tovima.containers.Profile.status.shareAnalyticsText2':
    'Se você desativar esta opção, não poderá falar com o suporte pelo chat e terá que enviar um e-mail.',
  'tovima.containers.Profile.status.newPassword': 'Nova senha',
  'tovima.containers.Profile.status.confirmPassword': 'Confirmar nova senha',
  'tovima.containers.Profile.status.security': 'Segurança',
  'tovima.containers.Profile.status.passwordNotMatch': 'As senhas não são iguais.',
  'tovima.containers.Profile.status.updatePassword': 'Atualizar senha',
  'tovima.containers.Profile.status.passwordUpdateSuccess': 'Senha atualizada!',
  'tovima.containers.Profile.status.passwordUpdateError': 'Erro ao atualizar a senha.',
  'tovima.containers.Profile.status.weak': 'Fraca',
  'tovima.containers.Profile.status.shabby': 'Nada mal',
  'tovima.containers.Profile.status.strong': 'Forte',
  'tovima.containers.Profile.status.excellent': 'Excelente!',

  'tovima.containers.QuickActionViewScreenAfterTab.complete': 'Estágio concluído',
  'tovima.containers.QuickActionViewScreenAfterTab.inProgress': 'Em progresso',
  'tovima.containers.QuickActionViewScreenAfterTab.actionTaken': 'O que você fez?',
  'tovima.containers.QuickActionViewScreenAfterTab.otherPlaces':
    'Este problema pode acontecer em outro lugar?',
  'tovima.containers.QuickActionViewScreenAfterTab.whoSolved': 'Quem resolveu este problema?',
  'tovima.containers.QuickActionViewScreenAfterTab.save': 'Salvar',
  'tovima.containers.QuickActionViewScreenAfterTab.solutionPlaceholder':
    'Conte o que você fez para resolver a situação',
  'tovima.containers.QuickActionViewScreenAfterTab.completeQuickAction': 'Concluir Ação Rápida',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsTitle': 'Campos pendentes:',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessage':
    'para começar este estágio, complete as informações do estágio Antes.',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessageAction': 'Ver',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalTitle': 'Parabéns!',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalMessage':
    'Você concluiu este Tesk. Quer adicionar os impactos?',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalAction': 'Ir para Revisar',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalClose': 'Fechar',

  'tovima.containers.QuickActionViewScreenBeforeTab.complete': 'Estágio concluído',
  'tovima.containers.QuickActionViewScreenBeforeTab.inProgress': 'Em progresso',
  'tovima.containers.QuickActionViewScreenBeforeTab.situation': 'Qual é o problema?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationEditTitle': 'Qual é o problema?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationPlaceholder':
    'Conte algo sobre o problema',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationMainAction': 'Salvar',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypes':
    'Que tipo de problema você encontrou?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesTitle': 'Tipo de situação',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesMainAction': 'Salvar',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsTitle':
    'Como isso beneficia a empresa?',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsEditCategoriesPropertyTitle':
    'Benefícios',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsMainAction': 'Salvar',

  'tovima.containers.QuickActionViewScreenReviewTab.optionalStage': 'Campos opcionais',
  'tovima.containers.QuickActionViewScreenReviewTab.stageComplete': 'Revisão concluída',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionTitle':
    'Quanto os custos diminuíram?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReduction': 'Redução de custos',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionLabel':
    'Quanto os custos diminuíram, aproximadamente?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionAccordionTitle':
    'Redução mensal de custos',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionSuffix': '{currency} / mês',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionDescription':
    '{amount} {currency} / mês',
  'tovima.containers.QuickActionViewScreenReviewTab.investment': 'Investimento',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentTitle': 'Quanto foi investido?',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentAccordionTitle': 'Investimento',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentLabel': 'Quanto foi investido?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionTitle': 'Tempo economizado',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionLabel':
    'Quanto tempo você economizou?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedTitle': 'Tempo investido',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedLabel':
    'Quanto tempo você investiu?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactTitle': 'Como você estimou o impacto?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyTitle':
    'Impacto estimado',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyPlaceholder':
    'Descreva como você quantificou as consequências deste problema e o impacto maior que a solução evitou.',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsTitle':
    'Como isso beneficia a empresa?',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsEditCategoriesPropertyTitle':
    'Benefícios',

  'tovima.containers.QuickActionViewScreen.teskSettings': 'Sobre',
  'tovima.containers.QuickActionViewScreen.comments': 'Comentários',
  'tovima.containers.QuickActionViewScreen.share': 'Compartilhar',
  'tovima.containers.QuickActionViewScreen.addToChallenge': 'Adicionar a um desafio',
  'tovima.containers.QuickActionViewScreen.validate': 'Validar',
  'tovima.containers.QuickActionViewScreen.delete': 'Excluir',
  'tovima.containers.QuickActionViewScreen.cancel': 'Cancelar',
  'tovima.containers.QuickActionViewScreen.before': 'Antes',
  'tovima.containers.QuickActionViewScreen.after': 'Depois',
  'tovima.containers.QuickActionViewScreen.review': 'Revisar',
  'tovima.containers.QuickActionViewScreen.points':
    '{points, plural, one {# ponto} other {# pontos}}',
  'tovima.containers.QuickActionViewScreen.teskType': 'Ação Rápida',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationTitle': 'Excluir Ação Rápida?',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationMessage':
    'Tem certeza de que deseja excluir esta Ação Rápida?',
  'tovima.containers.QuickActionViewScreen.unsyncContentAlert':
    'Há conteúdo que ainda não foi enviado. Quando você tiver internet, as alterações serão sincronizadas.',
  'tovima.containers.QuickActionViewScreen.understoodUnsyncContentAlert': 'Entendi',
  'tovima.containers.QuickActionViewScreen.cretedByFindingTitle': 'Muito bem!',
  'tovima.containers.QuickActionViewScreen.createdByFindingDescription':
    'Criamos uma Ação Rápida a partir do seu achado.\n\nVeja como ficou e, se quiser, complete os detalhes.',
  'tovima.containers.QuickActionViewScreen.understoodCreatedByFinding': 'Entendi',
  'tovima.containers.QuickActionViewScreen.notFoundTeskTitle': 'Tesk não encontrado',
  'tovima.containers.QuickActionViewScreen.notFoundTeskMessage':
    'O Tesk que você procura foi excluído.',
  'tovima.containers.QuickActionViewScreen.translatingTesk': 'Traduzindo Ação Rápida...',
  'tovima.containers.QuickActionViewScreen.loadingTesk': 'Carregando Ação Rápida...',
  'tovima.containers.QuickActionViewScreen.deletingTesk': 'Excluindo Ação Rápida...',
  'tovima.containers.QuickActionViewScreen.editSuggestedTagsTitle': 'Onde mais pode acontecer?',

  'tovima.containers.AccountLocationScreen.headerTitle': 'Confirme a sua localização',

  'tovima.containers.ResgisterScreen.header': 'Criar conta',
  'tovima.containers.ResgisterScreen.emailLabel': 'E-mail',
  'tovima.containers.ResgisterScreen.firstNameLabel': 'Nome',
  'tovima.containers.ResgisterScreen.lastNameLabel': 'Sobrenome',
  'tovima.containers.ResgisterScreen.passwordLabel': 'Senha',
  'tovima.containers.ResgisterScreen.confirmPasswordLabel': 'Confirmar senha',
  'tovima.containers.ResgisterScreen.loginButton': 'Criar conta',
  'tovima.containers.ResgisterScreen.fieldIsRequired': 'Obrigatório',
  'tovima.containers.ResgisterScreen.emailIsInvalid': 'E-mail inválido.',
  'tovima.containers.ResgisterScreen.passwordTooShort': 'A senha é muito curta.',
  'tovima.containers.ResgisterScreen.passwordDoNotMatch': 'As senhas não são iguais.',
  'tovima.containers.ResgisterScreen.loadingLabel': 'Carregando...',
  'tovima.containers.ResgisterScreen.sendEmailNotifications':
    'Quero receber notificações por e-mail',
  'tovima.containers.ResgisterScreen.sendWeeklyReport': 'Quero receber um relatório semanal',
  'tovima.containers.ResgisterScreen.termsOfServiceIntro': 'Aceito os',
  'tovima.containers.ResgisterScreen.termsOfServiceCTA': 'Termos de Serviço',
  'tovima.containers.ResgisterScreen.invalidCharacterError':
    "Remova o caractere '{invalidCharacter}' para continuar",

  'tovima.containers.RoutineDefinitionScreen.findingsEmptyStateMessage':
    'Nenhum achado foi criado para esta rotina.',
  'tovima.containers.RoutineDefinitionScreen.executionsEmptyStateMessage':
    'Esta rotina ainda não foi executada.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineTitle': 'Rotina inativa.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineMessage':
    'Para ativá-la, acesse a versão web.',
  'tovima.containers.RoutineDefinitionScreen.checklistTitle': 'Checklist',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineTitle': 'Rotina não encontrada',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineMessage':
    'A rotina que você procura foi excluída.',

  'tovima.containers.Checklist.sliderValueLabel': 'Valor selecionado: {value}',
  'tovima.containers.Checklist.noneValueLabel': 'Nenhum',
  'tovima.containers.Checklist.completeRoutineButton': 'Concluir rotina',
  'tovima.containers.Checklist.editResponsesButton': 'Editar respostas',
  'tovima.containers.Checklist.saveResponsesButton': 'Salvar respostas',
  'tovima.containers.Checklist.findingAddedMessage': 'Achado criado com sucesso',

  'tovima.containers.Profile.ControlScreen.emptyStateTitle': 'Ainda não há achados',
  'tovima.containers.Profile.ControlScreen.emptyStateMessage':
    'Não há achados para mostrar.\nEscreva o seu no campo abaixo.',
  'tovima.containers.Profile.ControlScreen.inputPlaceholder': 'O que está acontecendo?',
  'tovima.containers.Profile.ControlScreen.invalidCharacterError':
    "Remova o caractere '{invalidCharacter}' para continuar",
  'tovima.containers.Profile.ControlScreen.checklistTabTitle': 'Checklist',
  'tovima.containers.Profile.ControlScreen.findingsTabTitle': 'Achados',
  'tovima.containers.Profile.ControlScreen.aboutTabTitle': 'Sobre',
  'tovima.containers.Profile.ControlScreen.executorLabel': 'Executada por',
  'tovima.containers.Profile.ControlScreen.finishRoutineButton': 'Concluir rotina',
  'tovima.containers.Profile.ControlScreen.completeModalTitle': 'Muito bem!',
  'tovima.containers.Profile.ControlScreen.completeModalMessage': 'Você concluiu esta rotina',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineTitle': 'Rotina não encontrada',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineMessage':
    'A rotina que você procura foi excluída.',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationTitle': 'Excluir rotina?',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationMessage':
    'Esta rotina e os seus achados serão excluídos definitivamente. Não é possível desfazer esta ação.',

  'tovima.RoutineExecutionStart.startTitle': 'Iniciar execução da rotina',
  'tovima.RoutineExecutionStart.editTitle': 'Editar execução da rotina',
  'tovima.RoutineExecutionStart.nameLabel': 'Nome da execução',
  'tovima.RoutineExecutionStart.teamSelectTitle': 'Selecione uma equipe',
  'tovima.RoutineExecutionStart.tagsSelectTitle': 'Selecione etiquetas',
  'tovima.RoutineExecutionStart.teamsEmptyStateTitle': 'Nenhuma equipe',
  'tovima.RoutineExecutionStart.teamsEmptyStateMessage':
    'Ainda não há equipes para selecionar. Acesse a versão web para gerenciar as suas equipes.',
  'tovima.RoutineExecutionStart.teamsEmptySearchTitle': 'Nenhum resultado encontrado',
  'tovima.RoutineExecutionStart.teamsEmptySearchMessage': 'Tente buscar com outras palavras.',

  'tovima.containers.RoutineDefinitionListScreen.emptyStateTitle': 'Nenhuma rotina',
  'tovima.containers.RoutineDefinitionListScreen.emptyStateMessage':
    'Nenhuma rotina foi atribuída a você ainda.',

  'tovima.containers.RoutineListScreen.emptyStateTitle': 'Ainda não há rotinas',
  'tovima.containers.RoutineListScreen.emptyStateMessage':
    'Ainda não há rotinas para mostrar. Crie uma no botão abaixo.',

  'tovima.containers.RoutinesScreen.title': 'Rotinas',
  'tovima.containers.RoutinesScreen.routinesAssignedTabTitle': 'Atribuídas a você',
  'tovima.containers.RoutinesScreen.routinesInProgressTabTitle': 'Em progresso',

  'tovima.containers.PasswordInput.showPassword': 'Mostrar senha',
  'tovima.containers.PasswordInput.hidePassword': 'Ocultar senha',

  'tovima.containers.SimilarTesks.status.similarTesks': 'Tesks semelhantes',
  'tovima.containers.SimilarTesks.teskType': 'Ideia de melhoria',
  'tovima.containers.SimilarTesks.alertMessage':
    'Encontramos {totalSimilarTesks, plural, =1{um Tesk semelhante} other{# Tesks semelhantes}} ao que você quer criar.',
  'tovima.containers.SimilarTesks.closeButton': 'Fechar',
  'tovima.containers.SimilarTesks.status.notImplemented': 'Não implementado',
  'tovima.containers.SimilarTesks.status.failed': 'Aprendido',
  'tovima.containers.SimilarTesks.status.learned': 'Aprendido',
  'tovima.containers.SimilarTesks.status.implemented': 'Concluído',
  'tovima.containers.SimilarTesks.status.completed': 'Concluído',
  'tovima.containers.SimilarTesks.status.inProgress': 'Em progresso',
  'tovima.containers.SimilarTesks.status.validated': 'Validado',

  'tovima.components.AppUpgradeAlert.title': 'Atualize o seu app',
  'tovima.components.AppUpgradeAlert.message': 'Trabalhamos para deixar o app ainda melhor.',
  'tovima.components.AppUpgradeAlert.button': 'Atualizar agora',
  'tovima.containers.OutdatedApp.message':
    'O seu trabalho neste celular foi salvo por uma versão mais nova do app. Ele está seguro e volta depois da atualização.',

  'tovima.containers.OpenElsewhere.title': 'Já aberto em outra aba',
  'tovima.containers.OpenElsewhere.message':
    'O app funciona em uma aba por vez, para que nada do seu trabalho se perca. Feche a outra aba e ele abre aqui sozinho.',

  'tovima.containers.StartupHandler.status.crashTitle': 'Ocorreu um erro inesperado',
  'tovima.containers.StartupHandler.status.crashMessage': 'Reinicie para continuar.',
  'tovima.containers.StartupHandler.status.restartButton': 'Reiniciar',
  'tovima.containers.StartupHandler.status.otaUpdateTitle': 'Atualização disponível',
  'tovima.containers.StartupHandler.status.otaOptionalUpdateMessage':
    'Há uma nova atualização disponível. Quer instalá-la? O app será reiniciado.',
  'tovima.containers.StartupHandler.status.otaOptionalInstallButtonLabel': 'Instalar',
  'tovima.containers.StartupHandler.status.otaOptionalIgnoreButtonLabel': 'Mais tarde',
  'tovima.containers.StartupHandler.status.otaMandatoryUpdateMessage':
    'Há uma nova atualização que precisa ser instalada. O app será reiniciado.',
  'tovima.containers.StartupHandler.status.otaMandatoryContinueButtonLabel': 'Continuar',

  'tovima.containers.ImprovementIdeaCard.score': '{score, plural, one {# ponto} other {# pontos}}',

  'tovima.containers.QuickActionCard.teskType': 'Ação Rápida',
  'tovima.containers.QuickActionCard.inProgressStatus': 'Em progresso',
  'tovima.containers.QuickActionCard.completedStatus': 'Concluído',
  'tovima.containers.QuickActionCard.validatedStatus': 'Validado',
  'tovima.containers.QuickActionCard.score': '{score, plural, one {# ponto} other {# pontos}}',

  'tovima.containers.CreateMenu.create_new': 'Criar',
  'tovima.containers.CreateMenu.createQuickAction': 'Ação Rápida',
  'tovima.containers.CreateMenu.createImprovementIdea': 'Ideia de melhoria',
  'tovima.containers.CreateMenu.createChallenge': 'Desafio',
  'tovima.containers.CreateMenu.createRoutine': 'Rotina',

  'tovima.containers.UserMenu.actionSheetContentValidations': 'Validações',
  'tovima.containers.UserMenu.routinesOption': 'Rotinas',
  'tovima.containers.UserMenu.findingsToAddressOption': 'Achados',
  'tovima.containers.UserMenu.actionSheetContentTeams': 'Minhas equipes',
  'tovima.containers.UserMenu.actionSheetContentSettings': 'Configurações',
  'tovima.containers.UserMenu.actionSheetContentHelp': 'Ajuda',
  'tovima.containers.UserMenu.logout': 'Sair',
  'tovima.containers.UserMenu.loggingOut': 'Saindo...',
  'tovima.containers.UserMenu.logoutConfirmationTitle': 'Deseja sair?',
  'tovima.containers.UserMenu.logoutConfirmationMessage':
    'Ainda há conteúdo para sincronizar. Se você sair agora, tudo o que não foi sincronizado será perdido.',
  'tovima.containers.UserMenu.cancel': 'Cancelar',

  'tovima.containers.TagsScreen.area': 'Área',
  'tovima.containers.TagsScreen.mainAction': 'Salvar',
  'tovima.containers.TagsScreen.applyButton': 'Aplicar',
  'tovima.containers.TagsScreen.other': 'Outros',
  'tovima.containers.TagsScreen.sites': 'Plantas',
  'tovima.containers.TagsScreen.product': 'Produto',
  'tovima.containers.TagsScreen.title': 'Etiquetas',

  'tovima.containers.TeamDetailsScreen.editMembers': 'Editar membros',
  'tovima.containers.TeamDetailsScreen.addMembers': 'Adicionar membros',
  'tovima.containers.TeamDetailsScreen.teamLeader': 'Líder',
  'tovima.containers.TeamDetailsScreen.teamMembers': 'Membros da equipe',
  'tovima.containers.TeamDetailsScreen.editTeamMembers': 'Editar membros da equipe',
  'tovima.containers.TeamDetailsScreen.teamNotFoundTitle': 'Equipe não encontrada',
  'tovima.containers.TeamDetailsScreen.teamNotFoundMessage':
    'A equipe que você procura foi excluída e seus dados não estão disponíveis.',
  'tovima.containers.TeamDetailsScreen.team': 'Equipe',
  'tovima.containers.TeamDetailsScreen.addTeam': 'Adicionar membros à equipe',
  'tovima.containers.TeamDetailsScreen.save': 'Salvar',
  'tovima.containers.TeamDetailsScreen.savingTeam': 'Salvando a sua equipe...',

  'tovima.containers.TeamsListScreen.title': 'Minhas equipes',
  'tovima.containers.TeamsListScreen.emptyStateTitle': 'Nada por aqui',
  'tovima.containers.TeamsListScreen.emptyStateMessage': 'Ainda não há equipes para mostrar.',

  'tovima.containers.TeskSettings.challenge': 'Desafio',
  'tovima.containers.TeskSettings.location': 'Localização',
  'tovima.containers.TeskSettings.name': 'Nome do Tesk',
  'tovima.containers.TeskSettings.saveAction': 'Salvar',
  'tovima.containers.TeskSettings.tags': 'Etiquetas',
  'tovima.containers.TeskSettings.title': 'Sobre',
  'tovima.containers.TeskSettings.challengeStarts': 'Começa {formattedDate}',
  'tovima.containers.TeskSettings.challengeEnds': 'Termina {formattedDate}',
  'tovima.containers.TeskSettings.challengeClosed': 'Encerrado {formattedDate}',
  'tovima.containers.TeskSettings.priority': 'Prioridade',
  'tovima.containers.TeskSettings.priorityLabel': 'Prioridade',
  'tovima.containers.TeskSettings.low': 'Baixa',
  'tovima.containers.TeskSettings.medium': 'Média',
  'tovima.containers.TeskSettings.high': 'Alta',
  'tovima.containers.TeskSettings.noPriority': 'Sem prioridade',
  'tovima.containers.TeskSettings.createdOn': 'Criado',
  'tovima.containers.TeskSettings.completedOn': 'Concluído',
  'tovima.containers.TeskSettings.validatedBy': 'Validado por',
  'tovima.containers.TeskSettings.financiallyValidatedBy': 'Validado financeiramente por',

  'tovima.containers.TeskSettingsChallenges.mainAction': 'Salvar',
  'tovima.containers.TeskSettingsChallenges.challengeEnds': 'Termina {formattedDate}',
  'tovima.containers.TeskSettingsChallenges.title': 'Desafios',
  'tovima.containers.TeskSettingsChallenges.noChallenge': 'Não há desafios aqui.',

  'tovima.containers.ValidateTeskScreen.points': '{points, plural, one {# ponto} other {# pontos}}',
  'tovima.containers.ValidateTeskScreen.viewTesk': 'Ver Tesk',
  'tovima.containers.ValidateTeskScreen.markNotImplemented': 'Marcar como não implementado',
  'tovima.containers.ValidateTeskScreen.summary': 'Resumo',
  'tovima.containers.ValidateTeskScreen.problem': 'O problema',
  'tovima.containers.ValidateTeskScreen.solution': 'A solução',
  'tovima.containers.ValidateTeskScreen.category': 'Categoria',
  'tovima.containers.ValidateTeskScreen.validate': 'Validar',
  'tovima.containers.ValidateTeskScreen.highlight': 'Destacar',
  'tovima.containers.ValidateTeskScreen.impacts': 'Impactos',
  'tovima.containers.ValidateTeskScreen.save': 'Salvar',
  'tovima.containers.ValidateTeskScreen.costReduction': 'Redução mensal de custos',
  'tovima.containers.ValidateTeskScreen.monthlyRevenue': 'Receita mensal',
  'tovima.containers.ValidateTeskScreen.investment': 'Investimento',
  'tovima.containers.ValidateTeskScreen.validatedBy': 'Validado por {name}',
  'tovima.containers.ValidateTeskScreen.benefits': 'Como você estimou os benefícios?',
  'tovima.containers.ValidateTeskScreen.benefits_title': 'Benefícios estimados',
  'tovima.containers.ValidateTeskScreen.notImplementedQuestion':
    'Por que este Tesk não foi implementado?',
  'tovima.containers.ValidateTeskScreen.finantialValidaitonNotAvailable':
    'Este Tesk poderá ter a validação financeira depois que o Coach validar que a implementação está completa.',
  'tovima.containers.ValidateTeskScreen.missingCoachPermissions':
    'Para validar ou destacar este Tesk, atribua antes um Coach a ele.',
  'tovima.containers.ValidateTeskScreen.timeReduction': 'Tempo economizado',
  'tovima.containers.ValidateTeskScreen.timeReductionLabel': 'Quanto tempo foi economizado?',
  'tovima.containers.ValidateTeskScreen.timeInvested': 'Tempo investido',
  'tovima.containers.ValidateTeskScreen.timeInvestedLabel': 'Quanto tempo foi investido?',

  'tovima.containers.UploadMediaScreen.title': 'Adicionar fotos',
  'tovima.containers.UploadMediaScreen.description': 'Você pode adicionar só uma foto por estágio',

  'tovima.containers.TesksValidationScreen.title': 'Validações',
  'tovima.containers.TesksValidationScreen.validated': 'Validado',
  'tovima.containers.TesksValidationScreen.completed': 'Concluído',
  'tovima.containers.TesksValidationScreen.viewTesk': 'Ver Tesk',
  'tovima.containers.TesksValidationScreen.validate': 'Validar',
  'tovima.containers.TesksValidationScreen.emptyStateTitle': 'Nenhum Tesk',
  'tovima.containers.TesksValidationScreen.emptyStateMessage':
    'Nenhum Tesk corresponde aos seus filtros de validação.',
  'tovima.containers.TesksValidationScreen.implemented': 'Implementado',
  'tovima.containers.TesksValidationScreen.filtersTitle': 'Filtros',
  'tovima.containers.TesksValidationScreen.apply': 'Aplicar',
  'tovima.containers.TesksValidationScreen.teskType': 'Tipo de Tesk',
  'tovima.containers.TesksValidationScreen.improvementIdea': 'Ideia de melhoria',
  'tovima.containers.TesksValidationScreen.quickAction': 'Ação Rápida',
  'tovima.containers.TesksValidationScreen.all': 'Todos',
  'tovima.containers.TesksValidationScreen.area': 'Área',
  'tovima.containers.TesksValidationScreen.validation': 'Validação',
  'tovima.containers.TesksValidationScreen.pendingImplementationValidation':
    'Validação da implementação pendente',
  'tovima.containers.TesksValidationScreen.implementationValidated': 'Implementação validada',
  'tovima.containers.TesksValidationScreen.pendingFinancialValidation':
    'Validação financeira pendente',
  'tovima.containers.TesksValidationScreen.financiallyValidated': 'Validação financeira concluída',

  'tovima.containers.WelcomeScreen.login': 'Entrar',
  'tovima.containers.WelcomeScreen.learnMore': 'Saiba mais',
  'tovima.containers.WelcomeScreen.helpButtonMessage': 'Precisa de ajuda?',
  'tovima.containers.WelcomeScreen.slide1.Title': 'Boas-vindas ao Mendu',
  'tovima.containers.WelcomeScreen.slide1.Message':
    'Acreditamos que qualquer pessoa pode contribuir com o que sabe e crescer. Damos espaço a toda a criatividade de quem está na linha de frente.',
  'tovima.containers.WelcomeScreen.slide2.Title': 'Desperte o potencial',
  'tovima.containers.WelcomeScreen.slide2.Message':
    'É na linha de frente que as empresas vencem ou perdem. Com o Mendu, elas liberam a força de quem está lá.',
  'tovima.containers.WelcomeScreen.slide3.Title': 'Ações simples todos os dias',
  'tovima.containers.WelcomeScreen.slide3.Message':
    'Com o app do Mendu, fácil de usar, quem faz o trabalho cria, testa e implementa ideias que melhoram os resultados da empresa.',

  'tovima.actions.addressFinding.addressFindingError':
    'Ocorreu um erro ao tratar a sua descoberta. Tente novamente.\n\nDetalhes: {details}',
  'tovima.actions.addressFinding.fasterTitle': 'Alguém foi mais rápido',
  'tovima.actions.addressFinding.fasterMessage': 'Este achado já está sendo tratado.',
  'tovima.actions.addressFinding.unfinishedMessage':
    'O que você fez a partir deste achado está salvo, mas ainda não está completo.',
  'tovima.actions.addressFinding.ownTeskMessage':
    'Este achado já está sendo tratado. O que você fez a partir dele continua como um Tesk seu.',

  'tovima.navigation.TabBar.home': 'Início',
  'tovima.navigation.TabBar.explorer': 'Explorar',
  'tovima.navigation.TabBar.create': 'Criar',
  'tovima.navigation.TabBar.notifications': 'Notificações',
  'tovima.navigation.TabBar.menu': 'Menu',

  'tovima.sagas.fetchSingleQuickAction.teskDeletedTitle': 'Tesk excluído',
  'tovima.sagas.fetchSingleQuickAction.teskDeletedMessage':
    'Parece que esta Ação Rápida foi excluída por alguém da sua organização.',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedTitle': 'Tesk excluído',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedMessage':
    'Parece que esta Ideia de melhoria foi excluída por alguém da sua organização.',

  'tovima.sagas.queue.timeoutError': 'O envio das suas alterações demorou demais. Tente novamente.',

  'tovima.sagas.updateAccount.errorTitle': 'Erro',
  'tovima.sagas.updateAccount.genericError': 'Algo deu errado. Tente novamente.',
  'tovima.sagas.updateProfileImage.errorTitle': 'Erro',
  'tovima.sagas.updateProfileImage.imageUploadError': 'Ocorreu um erro ao enviar a sua foto.',

  'tovima.sagas.fetchSingleChallenge.challengeDeletedTitle': 'Desafio excluído',
  'tovima.sagas.fetchSingleChallenge.challengeDeletedMessage':
    'Parece que este desafio foi excluído por alguém da sua organização.',
  'tovima.queue.routineDeletedTitle': 'Rotina excluída',
  'tovima.queue.routineDeletedMessage':
    'Parece que esta rotina foi excluída por alguém da sua organização.',
  'tovima.queue.unsentFindings': 'Não foi possível enviar estes achados:\n\n{findings}',
  'tovima.queue.findingDeletedTitle': 'Achado excluído',
  'tovima.queue.findingDeletedMessage':
    'Parece que este achado foi excluído por alguém da sua organização.',

  'tovima.containers.TeskCommentsScreen.title': 'Comentários',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundTitle': 'Nada por aqui...',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundText':
    'Ainda não há comentários para mostrar. Escreva o seu no campo abaixo.',
  'tovima.containers.TeskCommentsScreen.offlineTitle':
    'Os comentários vão aparecer quando houver conexão.',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsTitle': 'Erro',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsMessage':
    'Ocorreu um erro ao carregar os comentários deste Tesk. Tente novamente.',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentTitle': 'Erro',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentMessage':
    'Ocorreu um erro ao criar o comentário neste Tesk. Tente novamente.',
  'tovima.containers.TeskCommentsScreen.delete': 'Excluir',
  'tovima.containers.TeskCommentsScreen.cancel': 'Cancelar',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationTitle': 'Excluir comentário?',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationMessage':
    'Tem certeza de que deseja excluir este comentário? Não é possível desfazer esta ação.',

  'tovima.modules.AppState.errorTitle': 'Erro',
  'tovima.modules.AppState.fetchErrorMessage':
    'Ocorreu um erro ao carregar o seu Tesk. Tente novamente.',
  'tovima.modules.AppState.updateErrorMessage':
    'Ocorreu um erro ao atualizar o seu Tesk. Tente novamente.',
  'tovima.modules.AppState.deleteErrorMessage':
    'Ocorreu um erro ao excluir o seu Tesk. Tente novamente.',
  'tovima.modules.AppState.deleteChallengeErrorMessage':
    'Ocorreu um erro ao excluir o seu desafio. Tente novamente.\n\nDetalhes: {details}',
  'tovima.modules.AppState.deleteChallengeContainTesks':
    'O desafio não pode ser excluído porque já tem Tesks',
  'tovima.modules.AppState.categoriesError':
    'Ocorreu um erro ao carregar as categorias. Tente novamente.',
  'tovima.modules.AppState.createChallengeError': 'Ocorreu um erro ao criar o seu desafio',
  'tovima.modules.AppState.deleteCommentErrorMessage':
    'Ocorreu um erro ao excluir o seu comentário. Tente novamente.\n\nDetalhes: {details}',
  'tovima.modules.AppState.updateTeamMembersErrorMessage':
    'Ocorreu um erro ao atualizar a sua equipe. Tente novamente.\n\nDetalhes: {details}',

  'tovima.sagas.session.alertTitle': 'Atenção',
  'tovima.sagas.session.expiredSession':
    'A sua sessão expirou. Entre novamente para não perder os seus Tesks "offline"',

  'tovima.sagas.register.errorTitle': 'Erro',
  'tovima.sagas.register.genericError': 'Algo deu errado. Tente novamente.',

  'tovima.containers.ShareTeskScreen.title': 'Compartilhar com',
  'tovima.containers.ShareTeskScreen.searchInputPlaceholder': 'Nome ou e-mail',
  'tovima.containers.ShareTeskScreen.send': 'Enviar',
  'tovima.containers.ShareTeskScreen.errorTitle': 'Erro',
  'tovima.containers.ShareTeskScreen.errorMessage':
    'Ocorreu um erro ao compartilhar este Tesk. Tente novamente.',
  'tovima.containers.ShareTeskScreen.commentsInputPlaceholder': 'Adicionar comentário',
  'tovima.containers.ShareTeskScreen.invalidCharacterError':
    "Remova o caractere '{invalidCharacter}' para continuar",

  'tovima.sagas.checkAccountStatus.errorTitle': 'Erro',
  'tovima.sagas.checkAccountStatus.notRegisteredUser':
    'O seu e-mail não está cadastrado. Fale com o administrador do sistema.',
  'tovima.sagas.loginWithEmail.errorTitle': 'Erro',
  'tovima.sagas.loginWithEmail.invalidPasswordError': 'E-mail ou senha inválidos.',
  'tovima.sagas.loginWithEmail.tooManyAttemptsError':
    'Muitas tentativas. Tente novamente em 10 minutos.',
  'tovima.sagas.loginWithEmail.genericError': 'Algo deu errado. Tente novamente.',
  'tovima.sagas.loginWithGoogle.errorTitle': 'Erro',
  'tovima.sagas.loginWithGoogle.googlePlayServicesUnavailable':
    'O Google Play Services não está disponível neste celular.',
  'tovima.sagas.loginWithGoogle.googleSignInError': 'O login com o Google não foi concluído.',
  'tovima.sagas.loginWithSSOI.errorTitle': 'Erro',
  'tovima.sagas.loginWithSSOI.genericError': 'Algo deu errado. Tente novamente.',

  'tovima.sagas.loginWithAzure.errorTitle': 'Erro',
  'tovima.sagas.loginWithAzure.genericError':
    'Algo deu errado. Tente novamente.\n\nDetalhes: {details}',

  'tovima.sagas.fetchTesksForValidations.errorTitle': 'Erro',
  'tovima.sagas.fetchTesksForValidations.errorMessage':
    'Ocorreu um erro ao carregar os Tesks para validar. Tente novamente.',
  'tovima.sagas.setTeskValidation.changedTitle': 'Ainda não validado',
  'tovima.sagas.setTeskValidation.changedMessage':
    'Os valores mudaram nesse meio-tempo. Verifique-os novamente antes de validar.',
  'tovima.sagas.setTeskValidation.errorTitle': 'Erro',
  'tovima.sagas.setTeskValidation.errorDescription':
    'Ocorreu um erro ao alterar esta validação. Tente novamente.\n\nDetalhes: {details}',
  'tovima.sagas.setTeskHighlight.errorTitle': 'Erro',
  'tovima.sagas.setTeskHighlight.errorDescription':
    'Ocorreu um erro ao alterar o destaque deste Tesk.\n\nDetalhes: {details}',

  'tovima.services.openSupport.title': 'Indisponível',
  'tovima.services.openSupport.message': 'Esta versão do app não tem conexão com o suporte.',
  'tovima.services.openSupport.connecting': 'Conectando com o suporte...',
  'tovima.services.openSupport.unreachable':
    'Não foi possível acessar o suporte. A conexão pode estar fraca ou bloqueada. Tente novamente mais tarde.',
  'tovima.utils.runIfOnline.unavailableTitle': 'Indisponível',
  'tovima.utils.runIfOnline.unavailableMessage':
    'Esta ação não está disponível no modo offline.\nConecte-se à internet e tente novamente.',
  'tovima.utils.runIfSynced.sendingChanges': 'Enviando as suas alterações...',
  'tovima.utils.runIfSynced.notSyncedTitle': 'Indisponível',
  'tovima.utils.runIfSynced.notSyncedMessage':
    'Os seus dados precisam ser enviados antes desta ação.\n\nConecte-se à internet e tente novamente.',
  'tovima.utils.runIfSynced.notSyncedOnlineMessage':
    'Os seus dados precisam ser enviados antes desta ação.',

  'tovima.services.leftSignInWindow.title': 'Login interrompido',
  'tovima.services.leftSignInWindow.message': 'Feche esta janela e entre novamente.',
  'tovima.services.signInWindow.title': 'Entrar',
  'tovima.services.signInWindow.message': 'O login continua em uma nova janela.',
  'tovima.services.signInWindow.open': 'Continuar',

  'tovima.sagas.network.alertTitle': 'Atenção',
  'tovima.sagas.network.expiredSession': 'A sua sessão expirou. Entre novamente.',
  'tovima.sagas.network.okButton': 'OK',
  'tovima.sagas.network.unreachable': 'Não foi possível conectar ao servidor.',

  'tovima.state.persistence.noRoomTitle': 'Alterações não salvas',
  'tovima.state.persistence.noRoomMessage':
    'Não foi possível salvar as suas últimas alterações neste celular, provavelmente por falta de espaço. Libere espaço e mantenha o app aberto até lá.',
  'tovima.state.persistence.lossTitle': 'Não foi possível ler os dados salvos',
  'tovima.state.persistence.lossMessage':
    'Parte do que estava salvo neste celular não pôde ser aberta. Ela foi guardada à parte, não excluída. Verifique se as suas últimas alterações estão lá.',

  'tovima.categories.waste': 'Desperdício',
  'tovima.categories.quality': 'Qualidade',
  'tovima.categories.cost': 'Custo',
  'tovima.categories.efficiency_or_time': 'Eficiência / Tempo',
  'tovima.categories.work_environment': 'Ambiente de trabalho',
  'tovima.categories.employee_engagement': 'Engajamento dos funcionários',
  'tovima.categories.health_and_safety': 'Saúde e segurança',
  'tovima.categories.sustainability': 'Sustentabilidade',
  'tovima.categories.customer_service': 'Atendimento ao cliente',
  'tovima.categories.revenue_and_sales': 'Receita e vendas',
  'tovima.categories.new_product': 'Novo produto',
  'tovima.categories.other': 'Outro',
  'tovima.categories.security': 'Segurança',
  'tovima.categories.behavioral_based_safety': 'Segurança comportamental',
  'tovima.situationTypes.5s': '5S',
  'tovima.situationTypes.5s__sort': 'Material desnecessário (Utilização)',
  'tovima.situationTypes.5s__set_in_order': 'Itens fora do lugar (Organização)',
  'tovima.situationTypes.5s__scrub': 'Espaço sujo (Limpeza)',
  'tovima.situationTypes.5s__standardize': 'Sem padrão definido (Padronização)',
  'tovima.situationTypes.5s__sustain': 'Padrão não cumprido (Disciplina)',
  'tovima.situationTypes.safety_hazard': 'Risco de segurança',
  'tovima.situationTypes.safety_hazard__minor': 'Risco baixo (Leve)',
  'tovima.situationTypes.safety_hazard__normal': 'Risco médio (Normal)',
  'tovima.situationTypes.safety_hazard__critical': 'Risco alto (Crítico)',
  'tovima.situationTypes.safety_hazard__safety_preventive_action': 'Ação preventiva de segurança',
  'tovima.situationTypes.equipment_abnormality': 'Anomalia de equipamento',
  'tovima.situationTypes.equipment_abnormality__minor_flaw': 'Pequena falha',
  'tovima.situationTypes.equipment_abnormality__unfulfilled_basic_condition':
    'Condição básica não atendida',
  'tovima.situationTypes.equipment_abnormality__inaccessible_place': 'Local de difícil acesso',
  'tovima.situationTypes.equipment_abnormality__contamination_source': 'Fonte de contaminação',
  'tovima.situationTypes.equipment_abnormality__quality_defect': 'Defeito de qualidade',
  'tovima.situationTypes.equipment_abnormality__unnecessary_equipment': 'Equipamento desnecessário',
  'tovima.situationTypes.equipment_abnormality__unsafe_place': 'Condição ou comportamento inseguro',
  'tovima.situationTypes.operations': 'Operações',
  'tovima.situationTypes.operations__lessons_learned': 'Lições aprendidas',
  'tovima.situationTypes.operations__quality_near_miss': 'Quase falha de qualidade',
  'tovima.situationTypes.quality_defects': 'Defeitos de qualidade',
  'tovima.situationTypes.quality_defects__appearance': 'Aparência',
  'tovima.situationTypes.quality_defects__function': 'Funcionamento',
  'tovima.situationTypes.quality_defects__loose': 'Peça solta',
  'tovima.situationTypes.quality_defects__missing': 'Peça faltando',
  'tovima.situationTypes.quality_defects__mutilation': 'Peça danificada',
  'tovima.situationTypes.quality_defects__noise': 'Ruído',
  'tovima.situationTypes.quality_defects__wrong_option_seat': 'Assento errado',
  'tovima.situationTypes.quality_defects__wrong_part': 'Peça errada',
  'tovima.routineDefinitionTypes.5s_audit': 'Auditoria 5S',
  'tovima.routineDefinitionTypes.maintenance': 'Manutenção',
  'tovima.routineDefinitionTypes.gemba': 'Gemba',
  'tovima.routineDefinitionTypes.quality_control': 'Controle de qualidade',
  'tovima.routineDefinitionTypes.communication': 'Comunicação',
  'tovima.routineDefinitionFrequencies.daily': 'Diária',
  'tovima.routineDefinitionFrequencies.weekly': 'Semanal',
  'tovima.routineDefinitionFrequencies.monthly': 'Mensal',

  'tovima.routineDefinitions.LegacyRoutine.name': 'Rotinas antigas',
  'tovima.routineDefinitions.LegacyRoutine.description':
    'Nesta seção você encontra todas as rotinas e achados registrados entre março e junho de 2021, durante a versão Alpha das Rotinas Operacionais.\n\nEm caso de dúvidas, fale com a gente.',

  'tovima.urls.termsOfService.termsOfServiceURL': '{website}/terms-of-service/',
  'tovima.urls.privacyPolicy.privacyPolicyURL': '{website}/privacy-policy',

  'tovima.shared.apply': 'Aplicar',
  'tovima.shared.assignees': 'Responsáveis',
  'tovima.shared.cancel': 'Cancelar',
  'tovima.shared.categories': 'Categorias',
  'tovima.shared.close': 'Fechar',
  'tovima.shared.description': 'Descrição',
  'tovima.shared.delete': 'Excluir',
  'tovima.shared.edit': 'Editar',
  'tovima.shared.error': 'Erro',
  'tovima.shared.evidence': 'Evidências',
  'tovima.shared.location': 'Localização',
  'tovima.shared.next': 'Avançar',
  'tovima.shared.notes': 'Notas',
  'tovima.shared.save': 'Salvar',
  'tovima.shared.search': 'Buscar',
  'tovima.shared.start': 'Iniciar',
  'tovima.shared.tags': 'Etiquetas',
  'tovima.shared.team': 'Equipe',
  'tovima.shared.translate': 'Traduzir',
  'tovima.shared.translated': 'Ver no idioma original',
  'tovima.sagas.translations.errorMessage': 'Ocorreu um erro ao traduzir o texto. Tente novamente.',
  'tovima.shared.translatingComment': 'Traduzindo comentário',
  'tovima.shared.loadingComment': 'Carregando comentário...',
  'tovima.shared.languages.en': 'inglês',
  'tovima.shared.languages.es': 'espanhol',
  'tovima.shared.languages.de': 'alemão',
  'tovima.shared.languages.fr': 'francês',
  'tovima.shared.languages.it': 'italiano',
  'tovima.shared.languages.ja': 'japonês',
  'tovima.shared.languages.ko': 'coreano',
  'tovima.shared.languages.pt': 'português',
  'tovima.shared.languages.ru': 'russo',
  'tovima.shared.languages.tr': 'turco',
  'tovima.shared.languages.uk': 'ucraniano',
  'tovima.shared.languages.ar': 'árabe',
  'tovima.shared.languages.eu': 'basco',
  'tovima.shared.languages.la': 'latim',
  'tovima.shared.languages.af': 'africâner',
  'tovima.shared.languages.bg': 'búlgaro',
  'tovima.shared.languages.ca': 'catalão',
  'tovima.shared.languages.cs': 'tcheco',
  'tovima.shared.languages.cy': 'galês',
  'tovima.shared.languages.da': 'dinamarquês',
  'tovima.shared.languages.el': 'grego',
  'tovima.shared.languages.et': 'estoniano',
  'tovima.shared.languages.fa': 'persa',
  'tovima.shared.languages.fi': 'finlandês',
  'tovima.shared.languages.he': 'hebraico',
  'tovima.shared.languages.hr': 'croata',
  'tovima.shared.languages.hu': 'húngaro',
  'tovima.shared.languages.id': 'indonésio',
  'tovima.shared.languages.is': 'islandês',
  'tovima.shared.languages.km': 'Khmer',
  'tovima.shared.languages.lt': 'lituano',
  'tovima.shared.languages.lv': 'letão',
  'tovima.shared.languages.mn': 'mongol',
  'tovima.shared.languages.nb': 'norueguês',
  'tovima.shared.languages.nl': 'holandês',
  'tovima.shared.languages.nn': 'norueguês',
  'tovima.shared.languages.pl': 'polonês',
  'tovima.shared.languages.ro': 'romeno',
  'tovima.shared.languages.sk': 'eslovaco',
  'tovima.shared.languages.sl': 'esloveno',
  'tovima.shared.languages.sr': 'sérvio',
  'tovima.shared.languages.sv': 'sueco',
  'tovima.shared.languages.th': 'tailandês',
  'tovima.shared.languages.vi': 'vietnamita',
  'tovima.shared.languages.zh': 'chinês',
  'tovima.shared.teskTypes.quickAction': 'Ação Rápida',
  'tovima.shared.teskTypes.improvementIdea': 'Ideia de melhoria',
  'tovima.shared.routines.address': 'Tratar',
  'tovima.shared.routines.assignedToYou': 'Atribuído a você',
  'tovima.shared.routines.findingDueDate': 'Prazo: {formattedDate}',
  'tovima.shared.routines.findings': 'Achados',
  'tovima.shared.routines.executions': 'Execuções',
  'tovima.shared.routines.noDueDate': 'Sem prazo',
  'tovima.shared.routines.notAssigned': 'Não atribuído',
  'tovima.shared.routines.noFindings': 'Nenhum achado',
  'tovima.shared.routines.noExecutions': 'Nenhuma execução',
  'tovima.shared.routines.totalCompletedFindings':
    '{totalCompletedFindings} de {totalFindings} achados resolvidos',
  'tovima.shared.status.completed': 'Concluído',
  'tovima.shared.status.failed': 'Aprendido',
  'tovima.shared.status.implemented': 'Concluído',
  'tovima.shared.status.inProgress': 'Em progresso',
  'tovima.shared.status.learned': 'Aprendido',
  'tovima.shared.status.notImplemented': 'Não implementado',
  'tovima.shared.status.unknown': 'Status desconhecido',
  'tovima.shared.status.validated': 'Validado',
  'tovima.shared.timeUnits.weeks':
    '{value, select, null{semanas} other{{value, plural, =1{1 semana} other{# semanas}}}}{isMonthly, select, true{/mês} false{}}',
  'tovima.shared.timeUnits.days':
    '{value, select, null{dias} other{{value, plural, =1{1 dia} other{# dias}}}}{isMonthly, select, true{/mês} false{}}',
  'tovima.shared.timeUnits.hours':
    '{value, select, null{horas} other{{value, plural, =1{1 hora} other{# horas}}}}{isMonthly, select, true{/mês} false{}}',
  'tovima.shared.timeUnits.minutes':
    '{value, select, null{minutos} other{{value, plural, =1{1 minuto} other{# minutos}}}}{isMonthly, select, true{/mês} false{}}',
});
